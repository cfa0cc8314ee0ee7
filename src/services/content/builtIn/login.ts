import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const login: BuiltInItem[] = [
  ['login.commercial.tab', 'Ticari', 'Commercial'],
  ['login.explanation.1', 'TCKN ve şifre ile Veltora hesabınıza giriş yapabilirsiniz.', 'Log in to your Veltora account with your identity number and password.'],
  ['login.explanation.2', 'Üye değil misiniz?', 'Not a member yet?'],
  ['login.explanation.3', 'VKN, TCKN ve şifre ile Veltora hesabınıza giriş yapabilirsiniz.', 'Log in to your Veltora account with your tax number, identity number and password.'],
  ['login.forgotpassword.link', 'Şifremi Unuttum', 'Forgot Password'],
  ['forgotpassword.explanation.1', 'Şifre yenilemek için lütfen bilgilerinizi girin.', 'Please enter your details to renew your password.'],
  ['login.individual.tab', 'Bireysel', 'Individual'],
  ['login.register.link', 'Üye Ol', 'Sign Up'],
  ['login.title', 'Giriş Yap', 'Log In'],
];
