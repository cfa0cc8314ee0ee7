import type { ResultButton } from '@/components/Outcome/ResultButton';
import { resetStackWithTab } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';

// The two ways out of a result page. Neither leaves the finished form behind.

export const returnToHub = () => resetStackWithTab(ScreenNames.Profile, [{ name: ScreenNames.ReportSharingApprovals }]);

/** Lists what was asked, answered and allowed, and so shows what became of a write. */
export const HUB_BUTTON: ResultButton = { label: 'Rapor Paylaşım Onayları', onPress: returnToHub };

export const returnToProfile = () => resetStackWithTab(ScreenNames.Profile);
