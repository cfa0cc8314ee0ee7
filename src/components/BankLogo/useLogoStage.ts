import { useEffect, useState } from 'react';
import { Image } from 'react-native';

type Outcome = 'loaded' | 'missing';

/** A bank stands on many cards and pages: its logo is asked for once, and is known at their first drawing. */
const requests = new Map<string, Promise<Outcome>>();
const outcomes = new Map<string, Outcome>();

async function prefetch(uri: string): Promise<Outcome> {
  try {
    // A phone answers whether it has the picture; a browser answers nothing.
    const isLoaded: unknown = await Image.prefetch(uri);
    return isLoaded === false ? 'missing' : 'loaded';
  } catch {
    return 'missing';
  }
}

function requestOnce(uri: string) {
  const request = requests.get(uri) ?? prefetch(uri);
  requests.set(uri, request);
  return request;
}

/** Fetches a logo ahead of its drawing, so that no broken picture ever shows. */
export function useLogoStage(uri: string) {
  const [outcome, setOutcome] = useState(() => outcomes.get(uri));

  useEffect(() => {
    void requestOnce(uri).then(fetched => {
      if (!outcomes.has(uri)) outcomes.set(uri, fetched);
      setOutcome(outcomes.get(uri));
    });
  }, [uri]);

  function giveUp() {
    outcomes.set(uri, 'missing');
    setOutcome('missing');
  }

  return { stage: outcome ?? 'loading', giveUp };
}
