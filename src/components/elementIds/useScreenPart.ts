import { NavigationRouteContext } from '@react-navigation/native';
import { use } from 'react';

import { normalizeScreen } from './normalizeScreen';

/**
 * The screen part of a view's identifiers: the given screen, else the route that the view stands in. The focused
 * route would not do, because the navigator learns of a new screen only after that screen's first drawing.
 */
export function useScreenPart(screen?: string | null) {
  const route = use(NavigationRouteContext);
  return normalizeScreen(screen ?? route?.name);
}
