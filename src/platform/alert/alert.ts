export interface AlertButton {
  text: string;
  onPress?: () => void;
  /** Declines what the alert offers, and is drawn less prominently. */
  isCancel?: boolean;
}

/** A blocking message that only one of its buttons closes. */
export interface Alert {
  title: string;
  message?: string;
  buttons: AlertButton[];
}

const queue: Alert[] = [];
const listeners = new Set<() => void>();
const notify = () => listeners.forEach(listener => listener());

/** Alerts are shown one after another, by a host of our own: a browser has no system alert worth the name. */
export function showAlert(alert: Alert) {
  queue.push(alert);
  notify();
}

export const getShownAlert = (): Alert | undefined => queue[0];

export function subscribeToAlerts(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Closes the shown alert, with the button that was pressed. */
export function answerAlert(button?: AlertButton) {
  queue.shift();
  notify();
  button?.onPress?.();
}
