import { ElementIDs } from '@/components/elementIds/elementIds';
import { ScreenNames } from '@/navigation/screenNames';

const button = (name: string) => ElementIDs.button(ScreenNames.Login, name);
const text = (name: string) => ElementIDs.text(ScreenNames.Login, name);

export const LoginIDs = {
  description: text('descriptionTitle'),
  forgotPasswordIndividual: button('forgotPasswordIndividualButton'),
  forgotPasswordCommercial: button('forgotPasswordCommercialButton'),
  loginButton: button('loginButton'),
  registerTitle: text('registerTitle'),
  registerButton: button('registerButton'),
};
