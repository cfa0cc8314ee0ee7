/*
 * Binds field packing to the configured pass phrase and the platform's random bytes, so that
 * callers pass a text and nothing else.
 */
import { config } from '@/config';
import { randomBytes } from '@/platform/secureRandom/secureRandom';

import { encryptValueForSha256, packField, type EncryptedField } from './encryptedField';

export const encryptValue = (plainText: string): EncryptedField =>
  packField(plainText, config.FIELD_ENCRYPTION_PASSPHRASE, randomBytes);

/** The server is told a password's digest alone. */
export const encryptPassword = (password: string) => encryptValue(encryptValueForSha256(password));
