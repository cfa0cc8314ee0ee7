import crypto from 'node:crypto';

export const randomBytes = (length: number) => new Uint8Array(crypto.randomBytes(length));

export const randomUUID = (): string => crypto.randomUUID();
