import { backHandlers } from './backHandlers';

/** `pageHistory` presses it when the browser goes back. */
export function onHardwareBack(handler: () => boolean): () => void {
  return backHandlers.add(handler);
}
