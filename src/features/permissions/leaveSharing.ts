import { resetStackWithTab } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';

// The two ways out of a result page. Neither leaves the finished form behind.

export const returnToHub = () => resetStackWithTab(ScreenNames.Profile, [{ name: ScreenNames.ReportSharingApprovals }]);

export const returnToProfile = () => resetStackWithTab(ScreenNames.Profile);
