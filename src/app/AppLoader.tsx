import { useEffect, useState } from 'react';

import { AppColumn } from '@/components/AppColumn/AppColumn';
import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary';
import { Splash } from '@/features/onboarding/Splash/Splash';
import { launchScreen } from '@/platform/launchScreen/launchScreen';

import { loadApp } from './loadApp';
import { LoadFailure } from './LoadFailure';

type Load = ReturnType<typeof loadApp>;
type Outcome = NonNullable<Awaited<Load>> | 'loading' | 'failed';

const failure = (retry: () => void) => (
  <Splash>
    <LoadFailure onRetry={retry} />
  </Splash>
);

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
        <ErrorBoundary name="The application" onFailure={() => launchScreen.hide()} fallback={failure}>
          <outcome.App startedAt={startedAt} />
        </ErrorBoundary>
      ) : (
        <Splash>{outcome === 'failed' && <LoadFailure onRetry={retry} />}</Splash>
      )}
    </AppColumn>
  );
}
