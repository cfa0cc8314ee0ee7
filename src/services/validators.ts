/*
 * Holds the patterns and the age check for form fields, and extends yup's string schema with
 * emailControl. The extension happens when this module is loaded, so schemas that need it should
 * take yup from here.
 */
import * as yup from 'yup';

export const emailRegex =
  /^[a-zA-Z0-9][a-zA-Z0-9._-]*@(?:[A-Za-z0-9](?:[A-Za-z0-9-]*[A-Za-z0-9])?\.)+[A-Za-z0-9](?:[A-Za-z0-9-]*[A-Za-z0-9])?$/;

export const phoneRegex =
  /^(\+90|0)?\s*(\(\d{3}\)[\s-]*\d{3}[\s-]*\d{2}[\s-]*\d{2}|\(\d{3}\)[\s-]*\d{3}[\s-]*\d{4}|\(\d{3}\)[\s-]*\d{7}|\d{3}[\s-]*\d{3}[\s-]*\d{4}|\d{3}[\s-]*\d{3}[\s-]*\d{2}[\s-]*\d{2})$/;

/** Finds "DD.MM.YYYY" anywhere in a text: use it together with a length of 10. */
export const dateRegex = /(0[1-9]|[12]\d|3[01])\.(0[1-9]|1[0-2])\.(19|20)\d\d/;

/**
 * An empty text passes too.
 */
export const onlyNumberRegex = /^\d*$/;

export const ADULT_AGE = 18;

/** Whether somebody born on "DD.MM.YYYY" is of age; `null` while the date is incomplete. */
export function IsOldEnough(birthDate?: string | null, today = new Date()): boolean | null {
  // Fewer than ten characters means the date is still being typed, which differs from being too
  // young.
  if (!birthDate || birthDate.length < 10) return null;
  const part = (start: number, end: number) => parseInt(birthDate.slice(start, end), 10);
  const [day, month, year] = [part(0, 2), part(3, 5), part(6, 10)];
  const limitYear = today.getFullYear() - ADULT_AGE;
  const thisMonth = today.getMonth() + 1;
  // For 18.12.2008 on 17.12.2026 the year equals the limit, 2008, the month is the same and 18 >
  // 17, so the birthday is ahead and the answer is false.
  const isBirthdayAhead = month > thisMonth || (month === thisMonth && day > today.getDate());
  return !(year > limitYear || (year === limitYear && isBirthdayAhead));
}

declare module 'yup' {
  interface StringSchema {
    emailControl(message?: string): this;
  }
}

yup.addMethod(yup.string, 'emailControl', function (message: string = 'Geçerli bir e-posta adresi girin') {
  // Both rules share one message, and excludeEmptyString leaves an empty text to the required
  // rule.
  return this.email(message).matches(emailRegex, { message, excludeEmptyString: true });
});

export { yup };
