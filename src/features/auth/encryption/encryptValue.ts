import { config } from '@/config';
import { randomBytes } from '@/platform/secureRandom';

import { packField, type EncryptedField } from './encryptedField';

export { encryptValueForSha256 } from './encryptedField';

/** A password is hashed first, and its digest encrypted; an identity number is encrypted as it is. */
export const encryptValue = (plainText: string): EncryptedField =>
  packField(plainText, config.FIELD_ENCRYPTION_PASSPHRASE, randomBytes);
