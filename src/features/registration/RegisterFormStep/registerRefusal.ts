/*
 * Turns the code of a refused form into the content of the error sheet. The codes of an existing
 * member lead to the login or to the forgotten password. For other codes the sheet just explains,
 * with the code's own text where it is listed as having one and a general text where it is not.
 */
import { resetStackWithTab } from '@/navigation/navigationService';
import type { Destination } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import type { AppTranslation } from '@/services/translations/useAppTranslation';

import type { ErrorSheetContent } from '../parts/ErrorSheet';

export const UNDER_AGE = 'register.18agecontrol.error';
const INFORMATION = 'common.informing.explanation';

const CANNOT_SIGN_UP = 'E904';
const ALREADY_MEMBER = [CANNOT_SIGN_UP, 'E026'];
const EXPLAINED_BY_OWN_TEXT = ['E001', 'K100', 'E607', 'E601', 'E441'];

/** The content's picture, or our own icon where the content has none. */
const picture = (iconUri: string | undefined, iconName: 'info' | 'warning') => (iconUri ? { iconUri } : { iconName });

/** The sheet for a refused form. `onAnswered` runs first, whichever button is pressed. */
export function registerRefusalOf(code: string, { t, c }: AppTranslation, onAnswered: () => void): ErrorSheetContent {
  // E904 alone gets the informing look and its own sheet heights; E026 shares its words and
  // buttons below but keeps the warning picture.
  const look: ErrorSheetContent =
    code === CANNOT_SIGN_UP
      ? { ...picture(c(INFORMATION).image, 'info'), backgroundColor: 'primary', snapPoints: ['53%', '60%'] }
      : picture(c(UNDER_AGE).image, 'warning');

  function openLogin(...above: Destination[]) {
    onAnswered();
    resetStackWithTab(ScreenNames.Profile, [{ name: ScreenNames.Login, params: {} }, ...above]);
  }

  if (ALREADY_MEMBER.includes(code)) {
    return {
      ...look,
      title: t(INFORMATION),
      subTitle: t(CANNOT_SIGN_UP),
      buttonTitle: t('common.login.button'),
      // Wrapped, since openLogin as the handler itself would take whatever the press passes along
      // for a destination.
      onPress: () => openLogin(),
      textButtonTitle: t('login.forgotpassword.link'),
      textButtonOnPress: () => openLogin({ name: ScreenNames.UserIdentityStep }),
    };
  }

  // 'K100' shows the text stored under K100; a code outside the list, such as '', takes both title
  // and text from common.staticerror.2.
  const { value: title, desc: subTitle } = EXPLAINED_BY_OWN_TEXT.includes(code)
    ? { value: t('common.staticerror.title'), desc: t(code) }
    : c('common.staticerror.2');
  return { ...look, title, subTitle, onPress: onAnswered };
}
