/*
 * Shows one product in full, behind three routes that differ in their kind and in how the header
 * is placed. The card and the overdraft put a Header above the content, the loan hands its title
 * to ScreenWrapper, and both ways end in the same page. There one hook delivers the product and
 * its finished parts, which follow each other from the institution down to the summary. The routes
 * carry parameters only; the product itself is the one that was pressed last.
 */
import { View } from 'react-native';

import { AlertMessage } from '@/components/AlertMessage/AlertMessage';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Header } from '@/components/Header/Header';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { SectionHeader } from '@/components/SectionHeader/SectionHeader';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { bankLogoUri } from '@/services/pictureUris';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { PressedProductParams } from '../financialCompassRoutes';
import { compassStyle, FIT_ONE_LINE } from '../parts/compassStyle';
import { DetailRows } from '../parts/DetailRows';
import { InfoCards, type InfoCardEntry } from '../parts/InfoCards';
import { InstitutionMark } from '../parts/InstitutionMark';
import { PRODUCT_KINDS, useDetailTitle } from '../productKinds';
import type { ProductKind } from '../products';
import { PerformanceLink } from './PerformanceLink';
import { TrendCard } from './TrendCard';
import { useProductDetail } from './useProductDetail';

const SUMMARY_TITLES: Record<ProductKind, string> = {
  card: 'financialcompass.carddetails',
  loan: 'financialcompass.loandetails',
  overdraft: 'financialcompass.additionalaccountdetails',
};

interface ProductDetailProps extends PressedProductParams {
  kind: ProductKind;
}

export const CreditCardDetail = ({ route }: ScreenProps<'CreditCardDetail'>) => (
  <UnderOwnHeader kind="card" {...route.params} />
);
export const OverdraftAccountDetail = ({ route }: ScreenProps<'OverdraftAccountDetail'>) => (
  <UnderOwnHeader kind="overdraft" {...route.params} />
);

export function CreditDetail({ route }: ScreenProps<'CreditDetail'>) {
  // useDetailTitle is a hook although it stands inside the JSX: it has to run on every render, so
  // it must not move behind a condition.
  return (
    <ScreenWrapper screenName={ScreenNames.CreditDetail} headerProps={{ title: useDetailTitle('loan') }}>
      <ProductDetail kind="loan" {...route.params} />
    </ScreenWrapper>
  );
}

/** The header scrolls away with the content. */
function UnderOwnHeader(props: ProductDetailProps) {
  return (
    <>
      <Header title={useDetailTitle(props.kind)} />
      <ProductDetail {...props} />
    </>
  );
}

/**
 * Without isThirdPerson in the route the product counts as somebody else's: the institution is
 * marked as anonymous, and useProductDetail leaves the trend out. The default sits here, below
 * both kinds of header, so that it holds for all three routes.
 */
function ProductDetail({ kind, isThirdPerson = true }: ProductDetailProps) {
  const styles = useThemedStyle(compassStyle);
  const { t } = useAppTranslation();
  const { product, showsTrend, warning, infoCards, figures, summary } = useProductDetail(kind, isThirdPerson);
  const titleIds = ElementIDs.text(PRODUCT_KINDS[kind].detailScreen, 'summaryTitle');

  // The warning is always rendered and stays invisible while its text is empty. A card's figures
  // each get a row of their own, while the other kinds hand the whole list to InfoCards; that list
  // is empty when there is no pressed product.
  return (
    <View style={styles.page}>
      <InstitutionMark bank={product.bank} uriOf={bankLogoUri} isAnonymous={isThirdPerson} variant="page" />
      {showsTrend && <TrendCard kind={kind} product={product} />}
      <AlertMessage visible={Boolean(warning)} text={warning} showCloseButton={false} containerStyle={styles.banner} />
      {kind === 'card' ? (
        infoCards.map(entry => <LongInfoCard key={entry.key} entry={entry} />)
      ) : (
        <InfoCards entries={infoCards} />
      )}
      <PerformanceLink
        kind={kind}
        isThirdPerson={isThirdPerson}
        period={product.performance.period}
        figures={figures}
      />
      <View style={styles.heading}>
        <SectionHeader title={t(SUMMARY_TITLES[kind])} titleIds={titleIds} />
      </View>
      <DetailRows rows={summary} />
    </View>
  );
}

/**
 * One figure of a credit card, with its value aligned to the right and kept to FIT_ONE_LINE. The
 * entry's key ties the two identifiers together, as in label_totalDebt and value_totalDebt.
 */
function LongInfoCard({ entry: { key, title, subTitle } }: { entry: InfoCardEntry }) {
  const styles = useThemedStyle(compassStyle);
  const screen = useScreenPart();

  return (
    <View style={styles.rowCard}>
      <Text font="DMSansMedium" color="accentText" {...ElementIDs.text(screen, `label_${key}`)}>
        {title}
      </Text>
      <View style={styles.wide}>
        <Text
          font="SpaceGroteskSemiBold"
          variant="lg"
          align="right"
          {...FIT_ONE_LINE}
          {...ElementIDs.text(screen, `value_${key}`)}
        >
          {subTitle}
        </Text>
      </View>
    </View>
  );
}
