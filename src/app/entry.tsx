import { registerRootComponent } from 'expo';

import { launchScreen } from '@/platform/launchScreen/launchScreen';

import { AppLoader } from './AppLoader';
import { loadApp } from './loadApp';

const startedAt = Date.now();

launchScreen.hold();
// Not left to the first drawing: Android may start the process for a push message alone, and draw nothing.
const firstLoad = loadApp();

registerRootComponent(() => <AppLoader firstLoad={firstLoad} startedAt={startedAt} />);
