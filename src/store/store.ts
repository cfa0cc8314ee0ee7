import { configureStore } from '@reduxjs/toolkit';

import { apiService } from '@/services/api/apiService';
import { abandonEndedSessions, expireRefusals } from '@/services/api/requestMiddleware';

import { createListeners } from './listeners';
import { rootReducer } from './sections';

export function createStore() {
  return configureStore({
    reducer: rootReducer,
    devTools: __DEV__,
    middleware: getDefaults =>
      // Both checks would walk thousands of CMS texts at every action.
      getDefaults({ immutableCheck: false, serializableCheck: false })
        .prepend(abandonEndedSessions)
        .concat(expireRefusals, apiService.middleware, createListeners()),
  });
}

export type AppStore = ReturnType<typeof createStore>;
export type AppDispatch = AppStore['dispatch'];
