export type SystemButton = 'phone' | 'browser';

/** Answers true when it took the press. */
export type BackButtonHandler = (button: SystemButton) => boolean;

const handlers: BackButtonHandler[] = [];

/** Who answers Back where the system keeps no such list: the newest handler first, until one takes the press. */
export const backHandlers = {
  add(handler: BackButtonHandler): () => void {
    const entry: BackButtonHandler = button => handler(button);
    handlers.unshift(entry);
    return () => {
      if (handlers.includes(entry)) handlers.splice(handlers.indexOf(entry), 1);
    };
  },
  press: (button: SystemButton) => [...handlers].some(handler => handler(button)),
};
