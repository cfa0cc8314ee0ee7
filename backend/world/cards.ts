/** Made-up cards. Any other sixteen digits behave like the ordinary one; every future expiry and every code will do. */
export const TEST_CARDS = {
  /** Offers instalments, and pays with or without the bank's approval. */
  ordinary: '1111222233334444',
  /** Pays at once, and only with the bank's approval. */
  debit: '1111222233335555',
  /** Passes the checks of the form; its bank refuses the payment. */
  declined: '1111222233336666',
  /** Its bank approves without asking for a code. */
  trusted: '1111222233338888',
  /** Turned away while it is being typed. */
  foreign: '1111222233337777',
};

export type CardKind = keyof typeof TEST_CARDS;

/** Takes a whole number or its last four digits, which is all that some requests carry. */
export const kindOfCard = (digits = ''): CardKind =>
  (Object.keys(TEST_CARDS) as CardKind[]).find(kind => TEST_CARDS[kind].slice(-4) === digits.slice(-4)) ?? 'ordinary';
