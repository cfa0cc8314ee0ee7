/*
 * Builds the Redux store from the root reducer, the request middleware and the listeners, and
 * hands it to the navigation before returning it. Each call makes a separate store with listeners
 * of its own.
 */
import { configureStore } from '@reduxjs/toolkit';

import { connectNavigation } from '@/navigation/navigationService';
import { apiService } from '@/services/api/apiService';
import { abandonEndedSessions, expireRefusals } from '@/services/api/requestMiddleware';

import { createListeners } from './listeners';
import { rootReducer } from './sections';

export function createStore() {
  const store = configureStore({
    reducer: rootReducer,
    devTools: __DEV__,
    // The prepended middleware sees an action before the thunk middleware does.
    middleware: getDefaults =>
      // Both checks would walk thousands of CMS texts at every action.
      getDefaults({ immutableCheck: false, serializableCheck: false })
        .prepend(abandonEndedSessions)
        .concat(expireRefusals, apiService.middleware, createListeners()),
  });
  connectNavigation(store);
  return store;
}

export type AppStore = ReturnType<typeof createStore>;
export type AppDispatch = AppStore['dispatch'];
