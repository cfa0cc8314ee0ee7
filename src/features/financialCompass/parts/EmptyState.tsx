/*
 * Stacks a ring with an icon, a sentence and whatever the caller adds beneath, centred in a
 * column.
 */
import type { ReactNode } from 'react';

import { Col } from '@/components/Col/Col';
import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { EmptyRing } from '@/components/Empty/EmptyRing';
import { EmptySentence } from '@/components/Empty/EmptySentence';
import type { IconName } from '@/components/Icon/Icon';

interface EmptyStateProps {
  /**
   * The element ids go on this sentence, not on the column around it.
   */
  text: string;
  /**
   * Falls back to the card icon when left out.
   */
  icon?: IconName;
  ids?: ElementIdProps;
  /** The next step. */
  children?: ReactNode;
}

/** Says why a page or a tab has nothing to show. */
export function EmptyState({ text, icon = 'card', ids, children }: EmptyStateProps) {
  return (
    <Col gap={16} pt={80} style={{ alignItems: 'center' }}>
      <EmptyRing iconName={icon} />
      <EmptySentence {...ids}>{text}</EmptySentence>
      {children}
    </Col>
  );
}
