import { useEffect, useState } from 'react';

import { AppColumn } from '@/components/AppColumn/AppColumn';
import { Splash } from '@/features/onboarding/Splash/Splash';
import { launchScreen } from '@/platform/launchScreen/launchScreen';

import { loadApp } from './loadApp';
import { LoadFailure } from './LoadFailure';

type Load = ReturnType<typeof loadApp>;
type Outcome = NonNullable<Awaited<Load>> | 'loading' | 'failed';

/** Shows the splash at once, and the application, which goes on with the same splash, when it has arrived. */
export function AppLoader({ firstLoad, startedAt }: { firstLoad: Load; startedAt: number }) {
  const [load, setLoad] = useState(firstLoad);
  const [outcome, setOutcome] = useState<Outcome>('loading');

  useEffect(() => {
    void load.then(loaded => {
      setOutcome(loaded ?? 'failed');
      if (!loaded) launchScreen.hide();
    });
  }, [load]);

  function retry() {
    setOutcome('loading');
    setLoad(loadApp());
  }

  return (
    <AppColumn>
      {typeof outcome === 'object' ? (
        <outcome.App startedAt={startedAt} />
      ) : (
        <Splash>{outcome === 'failed' && <LoadFailure onRetry={retry} />}</Splash>
      )}
    </AppColumn>
  );
}
