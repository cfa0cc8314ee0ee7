import type { IconName } from '../Icon/iconMap';

export type ToastType = 'success' | 'custom' | 'info' | 'error';

export interface ToastRequest {
  /** "success" when absent. */
  type?: ToastType;
  text1: string;
  /** A second line, for "info". */
  text2?: string;
  /** For "custom". */
  props?: { iconName?: IconName };
}

const hosts = new Set<(request: ToastRequest) => void>();

/** Shows a short message at the bottom of the screen, in place of one that is still there. */
export function showToast(request: ToastRequest) {
  hosts.forEach(show => show({ ...request }));
}

export function onToast(show: (request: ToastRequest) => void) {
  hosts.add(show);
  return () => void hosts.delete(show);
}
