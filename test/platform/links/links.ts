const listeners = new Set<(link: string) => void>();
let startLink: string | null = null;

export const links = {
  getStartLink: () => Promise.resolve(startLink),
  subscribe(listener: (link: string) => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};

export function setStartLink(link: string | null) {
  startLink = link;
}

export function deliverLink(link: string) {
  for (const listener of listeners) listener(link);
}
