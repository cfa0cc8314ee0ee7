import { backHandlers } from './backHandlers';

/** `pageHistory` presses it when the browser goes back. */
export function onBackButton(handler: () => boolean): () => void {
  return backHandlers.add(handler);
}
