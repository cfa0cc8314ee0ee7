/*
 * Checks field encryption against a decryption built on Node's own crypto alone, so a change to
 * the key derivation, cipher mode or layout fails here even while the application's own two halves
 * still agree.
 */
import { createDecipheriv, createHash, pbkdf2Sync } from 'node:crypto';

import { config } from '@/config';

import { encryptValueForSha256 } from './encryptedField';
import { encryptValue } from './encryptValue';

/** A server that shares no code with the application. */
function decrypt(field: string) {
  // Base64 has no colon, so even a plain text with "::" in it leaves `rest` empty.
  const [iv = '', salt = '', ciphertext = '', ...rest] = Buffer.from(field, 'base64').toString().split('::');
  expect([iv, salt, rest]).toEqual([
    expect.stringMatching(/^[\da-f]{32}$/),
    expect.stringMatching(/^[\da-f]{32}$/),
    [],
  ]);
  // 1000 rounds and 16 bytes must match the 1000 and 128 bits used for packing.
  const key = pbkdf2Sync(config.FIELD_ENCRYPTION_PASSPHRASE, Buffer.from(salt, 'hex'), 1000, 16, 'sha256');
  const decipher = createDecipheriv('aes-128-cbc', key, Buffer.from(iv, 'hex'));
  return decipher.update(ciphertext, 'base64', 'utf8') + decipher.final('utf8');
}

it.each(['10000000146', '', 'Şifre::ığ'])('encrypts "%s" differently each time, and the server reads both', text => {
  const fields = [encryptValue(text), encryptValue(text)];

  // A fresh IV and salt per call make equal texts differ.
  expect(fields[0]).not.toBe(fields[1]);
  expect(fields.map(decrypt)).toEqual([text, text]);
});

it('gives the server the digest of a password in Base64', () => {
  expect(encryptValueForSha256('135790')).toBe(createHash('sha256').update('135790').digest('base64'));
});
