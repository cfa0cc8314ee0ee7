/** The browser's address bar and history. A phone has neither. */
export const pageHistory = {
  /** At the start: whether the address is one that an earlier run has shown, as after a reload. */
  isRevisit: () => false,

  /** Makes the history hold one entry for each address, the last being the one shown. */
  show(_addresses: string[]) {},

  /** Follows the browser's Back (see `backButton`) and Forward, which reports how many entries lie behind the new one. */
  follow(_onForward: (depth: number) => void): () => void {
    return () => {};
  },
};
