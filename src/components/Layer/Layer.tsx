import { useLayoutEffect, useState } from 'react';

import { ModalLayer } from '@/platform/modalLayer/modalLayer';
import type { ModalLayerProps } from '@/platform/modalLayer/modalLayerTypes';

import { ErrorBoundary } from '../ErrorBoundary/ErrorBoundary';
import { clearAll, uncoverAll } from '../inSight/sight';

interface LayerProps extends ModalLayerProps {
  /** The content has thrown, and the layer is gone. */
  onFailure?: () => void;
}

/** Content above all routes. A phone draws it outside its screen's boundary, so it brings one of its own. */
export function Layer({ onFailure, children, ...layer }: LayerProps) {
  const [hasFailed, setHasFailed] = useState(false);
  useLayoutEffect(() => (layer.isModal ? uncoverAll : undefined), [layer.isModal]);
  useLayoutEffect(() => clearAll, []);
  if (hasFailed) return null;

  function giveUp() {
    setHasFailed(true);
    onFailure?.();
  }

  return (
    <ModalLayer {...layer}>
      <ErrorBoundary name="A layer" onFailure={giveUp}>
        {children}
      </ErrorBoundary>
    </ModalLayer>
  );
}
