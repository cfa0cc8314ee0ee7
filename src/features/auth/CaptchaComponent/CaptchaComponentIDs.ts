import { ElementIDs } from '@/components/elementIds/elementIds';
import { ScreenNames } from '@/navigation/screenNames';

const both = (id: string) => ({ testID: id, accessibilityLabel: id });

export const CaptchaComponentIDs = {
  explanation: ElementIDs.text(ScreenNames.CaptchaComponent, 'explanationText'),
  result: ElementIDs.text(ScreenNames.CaptchaComponent, 'toastText'),
  refresh: both('captcha_component_captcha_call_button'),
  thumb: both('login_puzzle_captcha_slider_button'),
};
