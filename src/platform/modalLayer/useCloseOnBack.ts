import { useEffect, useEffectEvent } from 'react';

import { onBackButton } from '@/platform/backButton/backButton';

/** A modal layer takes the system's Back for itself. */
export function useCloseOnBack(isModal: boolean | undefined, onRequestClose: () => void) {
  const requestClose = useEffectEvent(onRequestClose);

  useEffect(() => {
    if (!isModal) return undefined;
    return onBackButton(() => {
      requestClose();
      return true;
    });
  }, [isModal]);
}
