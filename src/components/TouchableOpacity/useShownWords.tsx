import { createContext, use, useCallback, useId, useLayoutEffect, useState } from 'react';

type TellWords = (key: string, words: string | undefined) => void;

/** Present inside a control whose label is its identifier, which hides its texts from a screen reader. */
export const ShownWordsContext = createContext<TellWords | undefined>(undefined);

/** All that the texts inside a control show, in the order in which they were drawn. */
export function useShownWords() {
  const [texts, setTexts] = useState<Record<string, string | undefined>>({});
  const tell: TellWords = useCallback((key, words) => setTexts(last => ({ ...last, [key]: words })), []);
  return { shownWords: Object.values(texts).filter(Boolean).join(', '), tell };
}

/** Tells the control around it what one text shows. */
export function ShownWords({ words }: { words: string }) {
  const tell = use(ShownWordsContext);
  const key = useId();

  useLayoutEffect(() => {
    tell?.(key, words);
    return () => tell?.(key, undefined);
  }, [tell, key, words]);

  return null;
}
