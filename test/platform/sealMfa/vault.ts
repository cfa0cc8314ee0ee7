let stored: string | undefined;

export const vault = {
  read: async () => stored,
  write: async (text: string) => void (stored = text),
  clear: async () => void (stored = undefined),
};
