import { unpackField } from '@/features/auth/encryption/encryptedField';

import { readEnvFile } from '../scripts/buildConfig';

const passPhrase = () =>
  process.env.FIELD_ENCRYPTION_PASSPHRASE ?? readEnvFile('.env.example').FIELD_ENCRYPTION_PASSPHRASE ?? '';

/** The text of an encrypted field; nothing when the field is absent or cannot be read. */
export function decryptField(field: string | undefined): string | undefined {
  if (!field) return undefined;
  try {
    return unpackField(field, passPhrase());
  } catch {
    return undefined;
  }
}
