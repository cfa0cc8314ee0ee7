/*
 * Supplies the hub's three cards, two of which count requests that are still open. One list holds
 * the requests made to the member, the other the member's own. Each gives its card a number and
 * travels to the opened screen as approvalList. Their failures are joined into one for the page to
 * show.
 */
import { useSheet } from '@/components/BottomSheet/useSheet';
import type { IconName } from '@/components/Icon/iconMap';
import { jointFailureOf } from '@/components/screenHooks/jointFailureOf';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { withCount } from '../parts/withCount';
import { minutesOf, type SharingRequest } from '../requestReplies';
import { useOwnRequests, useRequestsToMe } from '../useReportSharingApprovals';

interface HubCard {
  id: string;
  label: string;
  iconName: IconName;
  onPress: () => void;
}

/**
 * Requests without time left are not counted: 30, 0 and 5 minutes give 2. Without a list the
 * result is undefined and not 0, so an unread list is not taken for an empty one.
 */
const countLive = (requests?: SharingRequest[]) => requests?.filter(request => minutesOf(request) > 0).length;

/** The names run crosswise: the card "pendingMyApproval" opens `WaitingApproval`, "waitingApproval" `PendingApproval`. */
export function useHubCards() {
  const { t } = useAppTranslation();
  const toMe = useRequestsToMe();
  const own = useOwnRequests('focus');
  const unauthorizedSheet = useSheet();

  const cards: HubCard[] = [
    {
      id: 'definedExceptions',
      label: t('settings.reportsharingapprovals.mydefinedexceptions.title'),
      iconName: 'financeCalculate',
      onPress: () => navigate(ScreenNames.UserPermissions),
    },
    {
      id: 'pendingMyApproval',
      label: withCount(t('settings.reportsharingapprovals.pendingformyapproval'), countLive(toMe.value)),
      iconName: 'charBars',
      // Decided at the press: a denied list opens the notice instead of a screen. Other states
      // still navigate, where approvalList may be undefined.
      onPress: () =>
        toMe.kind === 'denied'
          ? unauthorizedSheet.open()
          : navigate(ScreenNames.WaitingApproval, { approvalList: toMe.value }),
    },
    {
      id: 'waitingApproval',
      label: withCount(t('settings.reportsharingapprovals.pendingapproval'), countLive(own.value)),
      iconName: 'documentShield',
      onPress: () => navigate(ScreenNames.PendingApproval, { approvalList: own.value }),
    },
  ];

  // A label without a number would say that nothing waits.
  const failure = jointFailureOf([toMe, own]);

  return { cards, failure, unauthorizedSheet };
}
