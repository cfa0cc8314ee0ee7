// Bytes travel out of the engine, and lie in the package, as texts with one letter each.

export const toBytes = (text: string) => Uint8Array.from(text, letter => letter.charCodeAt(0));

export const toLetters = (bytes: Uint8Array) => Array.from(bytes, byte => String.fromCharCode(byte)).join('');

const asEscape = (letter: string) => `%${letter.charCodeAt(0).toString(16).padStart(2, '0')}`;

/** Reads UTF-8. */
export const decode = (letters: string) => decodeURIComponent(letters.replace(/[^]/g, asEscape));

/** Writes UTF-8. */
export const encode = (text: string) =>
  encodeURIComponent(text).replace(/%(..)/g, (_, code: string) => String.fromCharCode(parseInt(code, 16)));
