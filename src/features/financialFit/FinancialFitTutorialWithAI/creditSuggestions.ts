/** A sample product, as content keys. Each of `bank`, `debt` and `limit` gives a label, and a text as its description. */
export interface CreditSuggestion {
  id: number;
  /** The bank's name and the advice. */
  bank: string;
  type: string;
  debt: string;
  limit: string;
}

export const CREDIT_SUGGESTION_LIST: CreditSuggestion[] = [
  {
    id: 1,
    bank: 'financialfit.ai.bankinfocard.banka',
    type: 'common.creditcard.explanation',
    debt: 'financialfit.ai.bankinfocard.banka.explanation.1',
    limit: 'financialfit.ai.bankinfocard.banka.explanation.2',
  },
  {
    id: 2,
    bank: 'financialfit.ai.bankinfocard.bankb',
    type: 'common.credit',
    debt: 'financialfit.ai.bankinfocard.bankb.explanation.1',
    limit: 'financialfit.ai.bankinfocard.bankb.explanation.2',
  },
  {
    id: 3,
    bank: 'financialfit.ai.bankinfocard.bankc',
    type: 'common.kmh',
    debt: 'financialfit.ai.bankinfocard.bankc.explanation.1',
    limit: 'financialfit.ai.bankinfocard.bankc.explanation.2',
  },
];
