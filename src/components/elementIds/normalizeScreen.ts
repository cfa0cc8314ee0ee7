import { getCurrentScreen } from '@/navigation/navigationService';

import { toSnakeCase } from './elementIds';

/** The screen part of an identifier: the given screen, else the focused one, else "global". */
export function normalizeScreen(screen?: string | null) {
  const name = screen ?? getCurrentScreen();
  return name ? toSnakeCase(name) : 'global';
}
