/*
 * Turns warnings, movements and CMS content into the one card shape that FinancialFitCard draws.
 * Each card carries its own press handler, except the financial advice card, which leaves the
 * press to the component's default.
 */
import { navigate } from '@/navigation/navigationService';
import { ScreenNames, type ScreenName } from '@/navigation/screenNames';
import type { ContentLanguage } from '@/services/content/cmsContent';
import { getOrderedItems } from '@/services/content/getOrderedItems';
import type { Translate } from '@/services/translations/i18n';

import type { Movement, Warning } from '../../dashboardReplies';

export interface FinancialFitCardItem {
  id: string;
  title: string;
  description: string;
  /** Without it the card opens the product page of the financial advice. */
  onPress?: () => void;
}

/**
 * Looked up by the exact text the warning carries, so case and spaces count.
 */
const WARNING_TARGETS = new Map<string, ScreenName>([
  ['paketlerim', ScreenNames.MyPackages],
  ['risk raporu', ScreenNames.RiskReportTutorial],
]);

/**
 * The handler is set even when the target is unknown, and a press then does nothing instead of
 * opening the product page.
 */
export function warningCard(warning: Warning): FinancialFitCardItem {
  const target = WARNING_TARGETS.get(warning.target);
  return { id: 'warning-card', title: 'Uyarı', description: warning.text, onPress: () => target && navigate(target) };
}

export const movementCard = ({ description }: Movement, t: Translate): FinancialFitCardItem => ({
  id: 'financialfit-single-lasttransaction',
  title: t('homepage.lasttransaction.title'),
  description,
  onPress: () => navigate(ScreenNames.LastTransaction),
});

/**
 * The title is found by its exact key, the description by the first key with the explanation
 * prefix. Missing content leaves the built-in title and an empty description.
 */
export function financialFitCard(language: ContentLanguage): FinancialFitCardItem {
  const items = getOrderedItems('homepage.financialfit', language);
  return {
    id: 'financialfit-single',
    title: items.find(({ key }) => key === 'homepage.financialfit.title')?.title ?? 'Revurazo Rud Önerileri',
    description: items.find(({ key }) => key.startsWith('homepage.financialfit.explanation.'))?.title ?? '',
  };
}

/**
 * Its texts are fixed and do not follow the language. It leads to the same screen as a movement's
 * card.
 */
export const NO_MOVEMENTS_CARD: FinancialFitCardItem = {
  id: 'last-transaction-static',
  title: 'Son Hareketler',
  description: 'Henüz işlem geçmişiniz bulunmamaktadır.',
  onPress: () => navigate(ScreenNames.LastTransaction),
};
