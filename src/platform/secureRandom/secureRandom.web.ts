export const randomBytes = (length: number): Uint8Array => crypto.getRandomValues(new Uint8Array(length));

/** Not `crypto.randomUUID`, which a page served without HTTPS lacks. */
export function randomUUID(): string {
  const digits = Array.from(randomBytes(16), byte => byte.toString(16).padStart(2, '0')).join('');
  return digits.replace(/(.{8})(.{4}).(.{3}).(.{3})/, '$1-$2-4$3-8$4-');
}
