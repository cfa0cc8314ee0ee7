import type { Photos } from '@/platform/photo/photoTypes';

/** The member picks a small photo, whose content is its path. */
export const photos: Photos = {
  pick: jest.fn(async () => ({ path: 'cGhvdG8=', width: 400, height: 400 })),
  resize: jest.fn(async path => path),
  sizeOf: jest.fn(async path => path.length),
  readBase64: async path => path,
};
