import { useDispatch, useSelector, useStore } from 'react-redux';

import type { RootState } from './sections';
import type { AppDispatch, AppStore } from './store';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
/** For a handler that needs the state of the moment it runs, not of the last drawing. */
export const useAppStore = useStore.withTypes<AppStore>();
