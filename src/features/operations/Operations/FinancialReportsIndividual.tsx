/*
 * Shows a person's report products as cards, each with one button. The table of cards drives
 * everything: `kind` is the React key, the field of the operation state that holds the latest
 * report, and part of the button's test id. Nothing is loaded here; a card only reads what the
 * store already has. Its button opens that report when there is a reference number, and the
 * product page otherwise.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button/Button';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { Icon } from '@/components/Icon/Icon';
import { Picture } from '@/components/Picture/Picture';
import { SectionHeader } from '@/components/SectionHeader/SectionHeader';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppSelector } from '@/store/hooks';

import { operationsStyle } from './operationsStyle';

/**
 * Both buttons carry this same text, so the card's title is put before it in the accessible label,
 * as in "Risk Raporu: Detaylı Bilgi".
 */
const DETAILS = 'Detaylı Bilgi';

/** Each opens the member's latest report of its kind, or else the product's page. */
const CARDS = [
  {
    kind: 'veltoraCreditNote',
    ground: 'whiteNavyGradient',
    iconName: 'analyticArrow',
    title: 'Veltora Kredi Notu',
    description: 'Finansal risk seviyenizi öğrenin',
    // The report screens take different parameters, so each card brings its own function and not
    // just a route name.
    openReport: (referenceNo: string) => navigate(ScreenNames.CreditScoreDetail, { back: true, referenceNo }),
    productPage: ScreenNames.CreditScoreTutorial,
  },
  {
    kind: 'riskReport',
    ground: 'red',
    iconName: 'riskReport',
    title: 'Risk Raporu',
    description: 'Tüm bankalardaki borç ve limitlerinizi sorgulayın',
    openReport: (referenceNo: string) => navigate(ScreenNames.RiskReportDetail, { referenceNo }),
    productPage: ScreenNames.RiskReportTutorial,
  },
] as const;

export function FinancialReportsIndividual() {
  const styles = useThemedStyle(operationsStyle);

  return (
    <View style={styles.cards}>
      <SectionHeader title="Finansal Raporlar" />
      {CARDS.map(card => (
        <ReportCard key={card.kind} card={card} />
      ))}
    </View>
  );
}

/**
 * The `as const` on the table keeps each `kind` a literal type, so the compiler checks that the
 * operation state has a field of that name.
 */
function ReportCard({ card }: { card: (typeof CARDS)[number] }) {
  const styles = useThemedStyle(operationsStyle);
  // This is undefined until a report has reached the store, and a press before that leads to the
  // product page. The selector re-renders the card when the report arrives.
  const referenceNo = useAppSelector(state => state.operation[card.kind]?.referansNo);

  return (
    <Picture name={card.ground} style={styles.card}>
      <Icon name={card.iconName} size={40} tintColor="secondaryText" />
      <View style={styles.cardTexts}>
        <Text font="DMSansMedium" variant="xs" color="secondaryText">
          {card.title}
        </Text>
        <Text font="DMSansMedium" variant="md" color="secondaryText" style={styles.promise}>
          {card.description}
        </Text>
        <Button
          {...ElementIDs.button('Operations', card.kind)}
          aria-label={`${card.title}: ${DETAILS}`}
          variant="inverse"
          size="md"
          activeOpacity={0.8}
          title={DETAILS}
          customStyle={styles.cardButton}
          onPress={() => (referenceNo ? card.openReport(referenceNo) : navigate(card.productPage))}
        />
      </View>
    </Picture>
  );
}
