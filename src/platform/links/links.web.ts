import { isOwnEntry } from '../pageHistory/pageHistory.web';

/** Every start in a browser has an address; one without a path is no link. */
const currentLink = () => (/^\/*$/.test(location.pathname) ? null : location.pathname + location.search);

export const links = {
  getStartLink: (): Promise<string | null> => Promise.resolve(currentLink()),

  /** An address that appears in the history without the application having put it there. */
  subscribe(listener: (link: string) => void): () => void {
    const onPopState = () => {
      const link = currentLink();
      if (link && !isOwnEntry()) listener(link);
    };
    window.addEventListener('popstate', onPopState);
    return () => window.removeEventListener('popstate', onPopState);
  },
};
