/*
 * Shows one of two notices about the free period, and its button leads to the page that fits.
 * `NOTICES` holds what differs between them.
 */
import type { SheetControl } from '@/components/BottomSheet/useSheet';
import { NoticeSheet } from '@/components/NoticeSheet/NoticeSheet';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { selectIsCommercial } from '@/store/authSection';
import { useAppSelector } from '@/store/hooks';

/**
 * The keys are the possible values of `trialStatus`; without one, the sheet shows `end`.
 */
const NOTICES = {
  start: { height: '52%', text: 'homepage.threedaysfreestart', button: 'common.discover.button' },
  end: { height: '45%', text: 'homepage.threedaysfreeend', button: 'common.reviewthepackages.button' },
} as const;

interface TrialSheetProps {
  sheet: SheetControl;
  trialStatus?: keyof typeof NOTICES;
  onDone: () => void;
}

/** Tells that the member's free period begins, or that it is over. */
export function TrialSheet({ sheet, trialStatus = 'end', onDone }: TrialSheetProps) {
  const { t, c } = useAppTranslation();
  const isCommercial = useAppSelector(selectIsCommercial);
  const { height, text, button } = NOTICES[trialStatus];
  // The empty default keeps `replaceAll` from failing on a missing text. That call turns a written
  // backslash and n into a real line break.
  const { value = '', desc } = c(text);

  // This only navigates. The queue moves on through `onGone`, once the sheet has gone. A
  // commercial member lands on tab 1 of the packages, others on tab 0.
  function goOn() {
    if (trialStatus === 'start') navigate(ScreenNames.BottomNavigation, { screen: ScreenNames.Discover });
    else navigate(ScreenNames.Packages, { tabIndex: isCommercial ? 1 : 0 });
  }

  return (
    <NoticeSheet
      sheet={sheet}
      snapPoints={[height]}
      disableBackdropPress
      enableContentPanningGesture={false}
      onGone={onDone}
      iconName="partyPopper"
      backgroundColor="secondaryBackground"
      title={value.replaceAll('\\n', '\n')}
      subTitle={desc}
      buttonTitle={t(button)}
      onPress={goOn}
    />
  );
}
