import type { CaptchaRequest, LoginRequest } from '../authTypes';
import { TRANSACTIONTYPES } from '../constants';
import { encryptPassword, encryptValue } from '../encryption/encryptValue';
import { isSameMember } from '../isSameMember';
import type { DeviceOwner } from '../secureSdkSection';

/** Only the commercial form has a `vkn`, and the device owner's form has no `tckn` either. */
export interface LoginValues {
  tckn?: string;
  vkn?: string;
  password: string;
  captcha?: string;
}

export interface Identity {
  tckn: string;
  vkn?: string;
}

/** Who is logging in: what the form does not ask is known from the device's owner. */
export const identityOf = (values: LoginValues, owner: DeviceOwner): Identity => ({
  tckn: values.tckn || owner.tckn || '',
  vkn: (values.vkn ?? owner.vkn) || undefined,
});

/** Whether the form names somebody other than the device's owner. */
export const namesStranger = (values: LoginValues, owner: DeviceOwner) =>
  Boolean(owner.ownerId && values.tckn) && !isSameMember(values, owner);

export const captchaRequestOf = ({ tckn, vkn }: Identity) =>
  ({
    tckn,
    islemKodu: vkn ? TRANSACTIONTYPES.NEW_COMMERCIAL_LOGIN : TRANSACTIONTYPES.NEW_LOGIN,
    vkn,
  }) satisfies CaptchaRequest;

export const loginRequestOf = ({ tckn = '', vkn, password, captcha }: LoginValues): LoginRequest => ({
  tckn: encryptValue(tckn),
  password: encryptPassword(password),
  vkn: vkn ? encryptValue(vkn) : undefined,
  captcha,
});
