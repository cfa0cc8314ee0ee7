import { useState } from 'react';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { useWrite } from '@/components/screenHooks/useWrite';
import { useSwipeableCardContext } from '@/components/SwipeableCard/SwipeableCardProvider';
import { showToast } from '@/components/Toast/showToast';

import { failureWords } from '../failureWords';
import { isGranted } from '../isGranted';
import { permissionService } from '../permissionService';
import type { RemovePermissionRequest } from '../permissionTypes';

const NOT_REMOVED = 'İstisna silinirken bir hata oluştu. Lütfen daha sonra tekrar deneyin.';

export function useRemovePermission(onRemoved: () => void) {
  const removal = useWrite(permissionService.endpoints.removeUserPermission, isGranted);
  const { resetActiveCard } = useSwipeableCardContext();
  const confirmation = useSheet<RemovePermissionRequest>();
  const [error, setError] = useState('');

  function removePermission() {
    if (!confirmation.subject) return;
    setError('');
    void removal.send(confirmation.subject, {
      onSuccess() {
        resetActiveCard();
        showToast({ type: 'custom', text1: 'Tanımlı istisna silindi', props: { iconName: 'trash' } });
        onRemoved();
      },
      // The page offers to read the list again, which shows what has become of it.
      onFailure: failure => setError(failure.isUnknown ? failure.message : failureWords(failure) || NOT_REMOVED),
    });
  }

  return { confirmation, removePermission, isLoading: removal.isSending, error, clearError: () => setError('') };
}
