import { createContext, use, useCallback, useId, useLayoutEffect, useState } from 'react';

interface ShownText {
  words: string;
  /** Its label is its identifier. */
  isIdentified: boolean;
}

type TellWords = (key: string, text: ShownText | undefined) => void;

/** Present inside a control whose texts an identifier may hide from a screen reader: its own, or theirs. */
export const ShownWordsContext = createContext<TellWords | undefined>(undefined);

/** All that the texts inside a control show, in the order in which they were drawn. */
export function useShownWords() {
  const [texts, setTexts] = useState<Record<string, ShownText | undefined>>({});
  const tell: TellWords = useCallback((key, text) => setTexts(last => ({ ...last, [key]: text })), []);
  const shown = Object.values(texts);
  const shownWords = shown.flatMap(text => text?.words || []).join(', ');
  return { shownWords, hasIdentifiedText: shown.some(text => text?.isIdentified), tell };
}

/** Tells the control around it what one text shows. */
export function ShownWords({ words, isIdentified }: ShownText) {
  const tell = use(ShownWordsContext);
  const key = useId();

  useLayoutEffect(() => {
    tell?.(key, { words, isIdentified });
    return () => tell?.(key, undefined);
  }, [tell, key, words, isIdentified]);

  return null;
}
