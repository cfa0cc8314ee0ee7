export interface KrsValues {
  didUseCreditProduct?: string;
  /** The bank code. */
  usedFinancialCorp?: string;
  creditVariant?: string;
}

export const CREDIT_USE = { NEVER: 'didNotUse', USED: 'didUse' } as const;

const BANK_CODE_LENGTH = 5;

/** The answer in the server's form; nothing while the choice is incomplete. */
export function krsAnswerOf({ didUseCreditProduct, usedFinancialCorp, creditVariant }: KrsValues) {
  if (didUseCreditProduct === CREDIT_USE.NEVER) return { soruKodu: '', soruCevabi: 'HICBIRI' };
  if (!usedFinancialCorp || !creditVariant) return undefined;
  return { soruKodu: creditVariant, soruCevabi: usedFinancialCorp.padStart(BANK_CODE_LENGTH, '0') };
}
