/*
 * Builds the rows of the profile menu for a guest, an individual member or a commercial member.
 * Rows that don't suit the viewer stay in the list with `hide: true`, so whoever draws it has to
 * heed that flag.
 */
import { menuOption, type ProfileMenuOption } from './profileMenuOption';

/**
 * Used twice: the commercial row has a title of its own but borrows the picture of this key.
 */
const PERSONAL_INFO = 'profile.personel.information.tab';

/**
 * For a guest `isCommercial` changes nothing: `(false, true)` leaves just packages, help and about
 * visible, as `(false, false)` does.
 */
export function getProfileOptions(isAuthenticated: boolean, isCommercial: boolean): ProfileMenuOption[] {
  const isGuest = !isAuthenticated;
  return [
    { ...menuOption(PERSONAL_INFO, 'PersonalInfo', 'personal-info', 'Profile'), hide: isGuest || isCommercial },
    {
      ...menuOption('profile.corporateinformations.tab', 'CommercialInfo', 'commercial-info'),
      remoteSvgName: PERSONAL_INFO,
      hide: isGuest || !isCommercial,
    },
    { ...menuOption('profile.security.tab', 'Security', 'security', 'Profile'), hide: isGuest },
    { ...menuOption('profile.settings.tab', 'Settings', 'settings'), hide: isGuest },
    { ...menuOption('profile.packages.tab', 'Packages', 'packages', 'Profile'), hide: isAuthenticated },
    { ...menuOption('profile.mypackages.tab', 'MyPackages', 'myPackages'), hide: isGuest },
    { ...menuOption('profile.documentscontracts.tab', 'DocumentsAndContracts', 'document-agreement'), hide: isGuest },
    { ...menuOption('profile.helpcontactus.tab', 'HelpContactUs', 'help-contactus'), hide: false },
    { ...menuOption('profile.aboutapp.tab', 'AboutApp', 'about-app'), hide: false },
    { ...menuOption('profile.securelogout.tab', 'exit', 'exit', 'Profile'), hide: isGuest },
  ];
}
