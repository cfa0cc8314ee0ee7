/*
 * Renders one product tab from a group that has already been read. The group's products are split
 * into open ones, which become cards, and closed ones, which show up as a row leading to their own
 * screen and, when money is overdue on them, as a banner. The wording and the totals come from
 * productSectionModel. The kind and `isThirdPerson` decide which extras appear: the spending
 * warning for the member's own cards, and the credit score advice for the member's own loans and
 * overdrafts.
 */
import { View } from 'react-native';

import { AlertMessage } from '@/components/AlertMessage/AlertMessage';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Icon } from '@/components/Icon/Icon';
import type { Read } from '@/components/screenHooks/useRead';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { compassStyle } from '../parts/compassStyle';
import { EmptyState } from '../parts/EmptyState';
import { InfoCards } from '../parts/InfoCards';
import { ProductCard } from '../parts/ProductCard/ProductCard';
import { PRODUCT_KINDS } from '../productKinds';
import type { ProductGroup, ProductKind, SpendingAlert } from '../products';
import { financialCompassStyle } from './financialCompassStyle';
import { closedOverdueAmount, SECTION_TEXTS, summaryTiles } from './productSectionModel';
import { WarningCard } from './WarningCard';

interface ProductSectionProps {
  kind: ProductKind;
  referenceNo: string | undefined;
  group: ProductGroup;
  /**
   * Still a read, not a value: WarningCard deals with its loading, refusal and failure, so the
   * rest of the section need not wait for it.
   */
  alert: Read<SpendingAlert>;
  isThirdPerson: boolean;
}

/** A tab of credit cards, loans or overdraft accounts: the totals, the open products, and the way to the closed ones. */
export function ProductSection({ kind, referenceNo, group, alert, isThirdPerson }: ProductSectionProps) {
  const styles = useThemedStyle(compassStyle);
  const { t } = useAppTranslation();
  // Wording is chosen by kind and then by subject, so a report about somebody else uses the
  // `other` texts.
  const texts = SECTION_TEXTS[kind][isThirdPerson ? 'other' : 'own'];
  // A group without a product list counts as empty and ends in the empty state below.
  const { products = [] } = group;
  const open = products.filter(product => !product.isClosed);
  // Undefined when no banner is due, which also keeps the AlertMessage below invisible.
  const amount = closedOverdueAmount(group);

  // This tests the whole list, not the open products. With two products, both closed, the section
  // still shows its totals and the row to the closed ones, just no product cards.
  if (products.length === 0) return <EmptyState text={t(texts.none)} />;
  // The row to the closed products appears when at least one product was filtered out: with three
  // products and one closed, 2 < 3 holds and the row follows the two cards.
  return (
    <>
      <InfoCards entries={summaryTiles(kind, group, t)} kind={kind} isThirdPerson={isThirdPerson} />
      <AlertMessage
        visible={Boolean(amount)}
        text={t(texts.closedOverdue, { amount })}
        showCloseButton={false}
        containerStyle={styles.banner}
      />
      {kind === 'card' && !isThirdPerson && <WarningCard debt={group.debt} alert={alert} />}
      {open.map((product, index) => (
        <ProductCard key={index} kind={kind} product={product} elementKey={index} isThirdPerson={isThirdPerson} />
      ))}
      {kind !== 'card' && !isThirdPerson && <CreditScoreAdvisor />}
      {open.length < products.length && <RowItem kind={kind} referenceNo={referenceNo} isThirdPerson={isThirdPerson} />}
    </>
  );
}

/**
 * Leads to the financial fit tutorial. It needs no data from the group, so it takes no props.
 */
function CreditScoreAdvisor() {
  const styles = useThemedStyle(compassStyle);
  const { bordered } = useThemedStyle(financialCompassStyle);
  const { t, c } = useAppTranslation();
  const screen = useScreenPart();

  return (
    <TouchableOpacity
      onPress={() => navigate(ScreenNames.FinancialFitTutorial)}
      style={[styles.rowCard, bordered]}
      {...ElementIDs.button(screen, 'creditScoreAdvisor')}
    >
      <View style={styles.texts}>
        <Text
          font="SpaceGroteskSemiBold"
          variant="md"
          color="accentText"
          {...ElementIDs.text(screen, 'creditScoreAdvisorTitle')}
        >
          {t('financialreports.financialfit')}
        </Text>
        <Text
          color="body500"
          numberOfLines={3}
          style={styles.paragraph}
          {...ElementIDs.text(screen, 'creditScoreAdvisorSubTitle')}
        >
          {c('financialreports.financialfit').desc}
        </Text>
      </View>
      <Icon name="arrowInBlue" size={40} />
    </TouchableOpacity>
  );
}

/**
 * The rest pattern gathers `referenceNo` and `isThirdPerson` into `subject`, which is handed on as
 * the route's parameters. The closed screen thus opens about the same person as this one; a prop
 * added to the Pick would travel along too.
 */
function RowItem({ kind, ...subject }: Pick<ProductSectionProps, 'kind' | 'referenceNo' | 'isThirdPerson'>) {
  const styles = useThemedStyle(compassStyle);
  const { bordered } = useThemedStyle(financialCompassStyle);
  const { t } = useAppTranslation();
  const screen = useScreenPart();
  // The row's title does not depend on whose report it is, unlike the other texts of the section.
  const { elementKey, title } = SECTION_TEXTS[kind].closedRow;

  return (
    <TouchableOpacity
      onPress={() => navigate(PRODUCT_KINDS[kind].closedScreen, subject)}
      style={[styles.rowCard, bordered]}
      {...ElementIDs.button(screen, elementKey)}
    >
      <Text font="DMSansMedium" variant="md" style={styles.wide}>
        {t(title)}
      </Text>
      <Icon name="arrowRight" size={20} />
    </TouchableOpacity>
  );
}
