import type { ReactNode } from 'react';
import { Modal } from 'react-native';

const stay = () => {};

/** A dialog above everything else, which Escape does not close. */
export function AlertWindow({ label, children }: { label: string; children: ReactNode }) {
  return (
    <Modal transparent aria-label={label} onRequestClose={stay}>
      {children}
    </Modal>
  );
}
