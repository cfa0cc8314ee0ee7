import { View } from 'react-native';

import { AlertMessage } from '@/components/AlertMessage/AlertMessage';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { ScreenProps } from '@/navigation/routeParams';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { RequestList } from '../parts/RequestList';
import { sharingPageStyle } from '../parts/sharingPageStyle';
import { ErrorInfoModal } from './ErrorInfoModal';
import { useWaitingApproval } from './useWaitingApproval';
import { WaitingApprovalIDs } from './WaitingApprovalIDs';

/** The requests that await the member's answer. */
export function WaitingApproval({ route }: ScreenProps<'WaitingApproval'>) {
  const styles = useThemedStyle(sharingPageStyle);
  const { t } = useAppTranslation();
  const page = useWaitingApproval(route.params?.approvalList);

  return (
    <>
      <RequestList
        requests={page.requests}
        headingKey="settings.reportsharingapprovals.pendingformyapproval"
        emptyText={t('settings.reportsharingapprovals.pendingformyapproval.emptyrequest')}
        deniedText="İlgili işlem sadece firma yetkilisi tarafından yapılabilmektedir."
        banner={
          page.checkError !== '' && (
            <View style={styles.form}>
              <AlertMessage visible text={page.checkError} onClose={page.clearCheckError} />
            </View>
          )
        }
        onOpen={page.checkDetailBeforeNavigate}
        ids={WaitingApprovalIDs}
      />
      <ErrorInfoModal sheet={page.errorSheet} />
    </>
  );
}
