/*
 * Gathers the captcha screen's element identifiers, two made from the screen name and a part name,
 * two given as fixed strings.
 */
import { ElementIDs, fixedID } from '@/components/elementIds/elementIds';
import { ScreenNames } from '@/navigation/screenNames';

export const CaptchaComponentIDs = {
  explanation: ElementIDs.text(ScreenNames.CaptchaComponent, 'explanationText'),
  result: ElementIDs.text(ScreenNames.CaptchaComponent, 'toastText'),
  refresh: fixedID('captcha_component_captcha_call_button'),
  thumb: fixedID('login_puzzle_captcha_slider_button'),
};
