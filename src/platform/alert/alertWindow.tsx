import { useEffect, type ReactNode } from 'react';
import { Keyboard, Modal, Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

const stay = () => {};

/** A window above everything else, which Back does not close. */
export function AlertWindow({ label, children }: { label: string; children: ReactNode }) {
  useEffect(() => Keyboard.dismiss(), []);

  // iOS refuses a modal while another is presented, such as the puzzle or the share sheet, and never tries again.
  if (Platform.OS === 'ios') return <FullWindowOverlay>{children}</FullWindowOverlay>;
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent aria-label={label} onRequestClose={stay}>
      {children}
    </Modal>
  );
}
