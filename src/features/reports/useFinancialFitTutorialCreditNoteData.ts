/*
 * Turns a fixed table of CMS keys into steps with a picture, a title and lines of advice. A
 * title's key serves twice, since its entry holds both the text and the picture; the advice is
 * plain translated text. A missing picture or title becomes an empty string.
 */
import { useAppTranslation } from '@/services/translations/useAppTranslation';

export interface CreditNoteAdviceItem {
  /** A path in the object storage. */
  imageUrl: string;
  title: string;
  adviceList: string[];
}

/**
 * Holds keys, not texts, so it can stand outside the hook and be translated when the hook runs.
 * Its order is the order of the steps.
 */
const STEPS = [
  {
    title: 'financialfit.howimprovecreditscore.explanation.1',
    advice: ['financialfit.howimprovecreditscore.explanation.2', 'financialfit.howimprovecreditscore.explanation.3'],
  },
  {
    title: 'financialfit.howimprovecreditscore.explanation.4',
    advice: ['financialfit.howimprovecreditscore.explanation.5', 'financialfit.howimprovecreditscore.explanation.6'],
  },
  {
    title: 'financialfit.howimprovecreditscore.explanation.7',
    advice: ['financialfit.howimprovecreditscore.explanation.8'],
  },
  {
    title: 'financialfit.howimprovecreditscore.explanation.9',
    advice: ['financialfit.howimprovecreditscore.explanation.10'],
  },
];

/** Four steps to a better credit score. */
export function useFinancialFitTutorialCreditNoteData(): CreditNoteAdviceItem[] {
  const { t, c } = useAppTranslation();
  return STEPS.map(({ title, advice }) => ({
    imageUrl: c(title).image ?? '',
    title: c(title).value ?? '',
    adviceList: advice.map(key => t(key)),
  }));
}
