/*
 * Picks the business products for the current visitor and renders them as cards, in a column or in
 * a sideways strip. The items come from ordered content in the current language, and a flag from
 * the store decides whether the credit score product is among them. One handler serves every card:
 * it gives the card's key to solutionTargetOf and navigates to the destination that comes back.
 */
import { View } from 'react-native';

import { SectionHeader } from '@/components/SectionHeader/SectionHeader';
import { Strip } from '@/components/Strip/Strip';
import { useResponsive } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { navigate, navigateTo } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { getOrderedItems, type OrderedItem } from '@/services/content/getOrderedItems';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { selectIsCommercial } from '@/store/authSection';
import { useAppSelector, useAppStore } from '@/store/hooks';

import { CommercialSolutionCard } from './CommercialSolutionCard';
import { CommercialSolutionCardsIDs } from './CommercialSolutionCardsIDs';
import { commercialSolutionStyle } from './commercialSolutionStyle';
import { CREDIT_SCORE_SOLUTION, solutionTargetOf } from './solutionTargets';

/** The products for businesses: one under the other, or as a sideways row under its heading. */
export function CommercialSolutionCards({ isHorizontal = false }: { isHorizontal?: boolean }) {
  const styles = useThemedStyle(commercialSolutionStyle);
  const { spacing, responsiveWidth } = useResponsive();
  const { t, lang } = useAppTranslation();
  const store = useAppStore();
  const isCommercial = useAppSelector(selectIsCommercial);
  const all = getOrderedItems('commercialsolutions', lang);
  // The product's word is only a part of the key, as in
  // "commercialsolutions.checkreport.explanation.1", so this looks for it inside and does not
  // compare whole keys.
  const forEverybody = all.filter(({ key }) => !key.includes(CREDIT_SCORE_SOLUTION));
  const items = isCommercial ? all : forEverybody;

  function open({ key }: OrderedItem) {
    // The state is read at the press and not through a selector, so a card leads to the report
    // loaded by then, and newly loaded reports do not render the cards again.
    const target = solutionTargetOf(key, store.getState());
    // A key without a known product has no destination, and the press does nothing.
    if (target) navigateTo(target);
  }

  // Shared by both layouts, so that a card looks and acts the same in the column and in the strip.
  const card = (item: OrderedItem, index: number) => (
    <CommercialSolutionCard key={item.key} item={item} index={index} onPressHandler={open} />
  );

  if (!isHorizontal) {
    return (
      <View {...CommercialSolutionCardsIDs.container} style={styles.column}>
        {items.map(card)}
      </View>
    );
  }

  const seeAll = {
    label: t('common.seeall.link', { value: forEverybody.length }),
    buttonIds: CommercialSolutionCardsIDs.seeAll,
    onPress: () => navigate(ScreenNames.CommercialSolution),
  };

  return (
    <View {...CommercialSolutionCardsIDs.container} style={styles.section}>
      <SectionHeader testID="sub-header" title={t('common.commercialsolutions.title')} link={seeAll} />
      <Strip
        data={items}
        gap={spacing(12)}
        cardWidth={responsiveWidth(224)}
        restsAt="margin"
        renderItem={({ item, index }) => card(item, index)}
      />
    </View>
  );
}
