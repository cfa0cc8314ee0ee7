import { type BackButtonHandler, backHandlers } from './backHandlers';

/** `pageHistory` presses it when the browser goes back. */
export function onBackButton(handler: BackButtonHandler): () => void {
  return backHandlers.add(handler);
}
