import { Linking } from 'react-native';

export const links = {
  /** The link that started the application. */
  getStartLink: (): Promise<string | null> => Linking.getInitialURL().catch(() => null),

  /** Links that arrive while it runs. */
  subscribe(listener: (link: string) => void): () => void {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
