const handlers: (() => boolean)[] = [];

/** Who answers Back where the system keeps no such list: the newest handler first, until one takes the press. */
export const backHandlers = {
  add(handler: () => boolean): () => void {
    const entry = () => handler();
    handlers.unshift(entry);
    return () => {
      if (handlers.includes(entry)) handlers.splice(handlers.indexOf(entry), 1);
    };
  },
  press: () => [...handlers].some(handler => handler()),
};
