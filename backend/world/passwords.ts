/*
 * Compares passwords as base64 SHA-256 digests. Once setPassword has stored a digest, it takes
 * precedence over the member's initial password.
 */
import { createHash } from 'node:crypto';

import { refused } from '../envelope';
import type { Member } from './members';

export const OLD_PASSWORD = refused(
  'E095',
  'Yeni şifreniz önceki şifrelerinizle aynı olamaz.',
  'Your new password must differ from your earlier ones.',
);

export const digestOf = (password: string) => createHash('sha256').update(password).digest('base64');

/**
 * An undefined digest matches nothing, since the other side falls back to a computed string.
 */
export const hasPassword = (member: Member, digest: string | undefined) =>
  digest === (member.newPasswordDigest ?? digestOf(member.password));

/** Somebody who is still signing up may send the same one again. */
export const isOldPassword = (member: Member, digest: string) => member.memberNo !== 0 && hasPassword(member, digest);

/**
 * Expects a digest, not the typed password, and leaves `member.password` as it was.
 */
export function setPassword(member: Member, digest: string) {
  Object.assign(member, { newPasswordDigest: digest, passwordExpired: false, wrongPasswords: 0 });
}
