/*
 * Shares the id of the open card among all cards under one provider. Opening another card
 * overwrites that id, and a card learns that it has been replaced by comparing its own id with the
 * shared one.
 */
import { createContext, use, useState, type ReactNode } from 'react';

export type CardId = string | number;

interface OpenCard {
  activeCardId: CardId | null;
  setActiveCard: (id: CardId | null) => void;
  resetActiveCard: () => void;
}

/**
 * Undefined stands for "no provider around", which the hook below turns into an error.
 */
const SwipeableCardContext = createContext<OpenCard | undefined>(undefined);

/** Of the cards inside it, at most one is open. */
export function SwipeableCardProvider({ children }: { children: ReactNode }) {
  const [activeCardId, setActiveCard] = useState<CardId | null>(null);

  return (
    <SwipeableCardContext value={{ activeCardId, setActiveCard, resetActiveCard: () => setActiveCard(null) }}>
      {children}
    </SwipeableCardContext>
  );
}

export function useSwipeableCardContext() {
  const openCard = use(SwipeableCardContext);
  if (!openCard) throw new Error('useSwipeableCardContext must be used within a SwipeableCardProvider');
  return openCard;
}
