import type { ReactNode } from 'react';

export interface ModalLayerProps {
  /** While set, all that lies below is out of reach. A layer lets go when it begins to leave. */
  isModal: boolean;
  /** Lies above the other layers, also above those that open later. */
  staysOnTop?: boolean;
  /** Android's back key, or Escape in a browser. */
  onRequestClose: () => void;
  children: ReactNode;
}
