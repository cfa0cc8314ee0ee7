/*
 * Lays out the compass summary: a header with the total debt, the visible product cards, and a
 * notice when an answer is missing. Amounts and cards arrive as props from the slider's model. The
 * horizontal form has a one-line header and a swipeable strip, the other a large tile above a
 * column. Presses on the header and on the cards meet in `openCompass`, which picks the
 * destination.
 */
import { View } from 'react-native';

import { CardFigure } from '@/components/CardFigure/CardFigure';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Picture } from '@/components/Picture/Picture';
import { ReadState } from '@/components/ReadState/ReadState';
import { SectionHeader, SectionLink } from '@/components/SectionHeader/SectionHeader';
import { Strip } from '@/components/Strip/Strip';
import { Text } from '@/components/Text/Text';
import { useResponsive } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { TabType } from '@/features/reports/commercial/TabType';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { FinancialCompassParams } from '../../financialCompassRoutes';
import { CompassCard } from './CompassCard';
import { financialCompassSliderStyle } from './financialCompassSliderStyle';
import type { FinancialCompassSliderItem, FinancialCompassSliderModel } from './sliderModel';

interface FinancialCompassSliderProps
  extends FinancialCompassSliderModel, Pick<FinancialCompassParams, 'referenceNo' | 'isThirdPerson' | 'screenVariant'> {
  /** Otherwise the cards stand one under the other. */
  isHorizontal?: boolean;
  /**
   * Changes only where a press leads. Which cards are shown is settled earlier, in `product`.
   */
  isCommercialDashboard?: boolean;
  hideInfoIcon?: boolean;
}

export function FinancialCompassSlider(props: FinancialCompassSliderProps) {
  const { product, isHorizontal = true, isCommercialDashboard, hideInfoIcon } = props;
  const { referenceNo, isThirdPerson, screenVariant } = props;
  const styles = useThemedStyle(financialCompassSliderStyle);
  const { responsiveWidth } = useResponsive();
  const listIds = ElementIDs.list(useScreenPart(), 'financialCompassSliderList');
  // Filtering comes first so that the strip is chosen by the number of visible cards. A single one
  // stands in the column, even in the horizontal form.
  const items = product.filter(item => item.isVisible);
  // Both headers take the same props, so they can be swapped without touching the code that
  // renders them.
  const Header = isHorizontal ? TotalLine : TotalTile;

  // The header calls this without a tab, while a card gives its `navigateIndex`. On the commercial
  // dashboard the tab is ignored, and every press opens the same institution view.
  function openCompass(selectedTabs?: number) {
    if (!isCommercialDashboard)
      navigate(ScreenNames.FinancialCompass, { selectedTabs, referenceNo, isThirdPerson, screenVariant });
    else navigate(ScreenNames.FinancialCompassCommercial, { viewType: TabType.INSTITUTION, isFromDashboard: true });
  }

  // Shared by the strip and the column, so a card looks and acts the same in both.
  const cardOf = (item: FinancialCompassSliderItem) => (
    <CompassCard
      key={item.id}
      item={item}
      hideInfoIcon={hideInfoIcon}
      onPress={() => openCompass(item.navigateIndex)}
    />
  );

  return (
    <View style={styles.column}>
      <Header title={props.title} total={props.financialCompassTotalLimit} onPress={() => openCompass()} />
      {isHorizontal && items.length > 1 ? (
        <Strip
          data={items}
          renderItem={({ item }) => cardOf(item)}
          cardWidth={responsiveWidth(310)}
          gap={responsiveWidth(28)}
          {...listIds}
        />
      ) : (
        <View style={styles.column} {...listIds}>
          {items.map(cardOf)}
        </View>
      )}
      {props.missing && <ReadState read={props.missing} compact />}
    </View>
  );
}

interface HeaderProps {
  title: string;
  /**
   * Stays undefined when the model has no text for it, and the header then shows its label with no
   * amount.
   */
  total?: string;
  onPress: () => void;
}

/**
 * One set of ids serves both headers, so the title and the button are found under the same names
 * in either layout. The ids for the total and the button's text are used by the one-line header
 * alone.
 */
function useHeaderIds() {
  const screen = useScreenPart();
  return {
    title: ElementIDs.text(screen, 'financialCompassSliderTitle'),
    total: ElementIDs.text(screen, 'financialCompassSliderTotalLimitTitle'),
    button: ElementIDs.button(screen, 'financialCompassSliderNavigateButton'),
    buttonTitle: ElementIDs.text(screen, 'financialCompassSliderNavigateButtonTitle'),
  };
}

/**
 * The amount is nested inside the label's text, so the two wrap and shrink as one and a search for
 * "Toplam Borç: 15 TL" matches the whole line.
 */
function TotalLine({ title, total, onPress }: HeaderProps) {
  const styles = useThemedStyle(financialCompassSliderStyle);
  const { t } = useAppTranslation();
  const ids = useHeaderIds();

  return (
    <View style={styles.header}>
      <SectionHeader title={title} titleIds={ids.title} />
      <View style={styles.totalLine}>
        <Text color="body500" style={styles.shrinking} {...ids.total}>
          {`${t('common.totaldebt')}: `}
          <Text font="DMSansSemiBold" color="primaryText">
            {total}
          </Text>
        </Text>
        <SectionLink
          label={t('homepage.detailinfo.button')}
          onPress={onPress}
          ids={ids.buttonTitle}
          buttonIds={ids.button}
        />
      </View>
    </View>
  );
}

/**
 * The entire tile is the button here, so it needs no separate link. The title above it does not
 * react to presses.
 */
function TotalTile({ title, total, onPress }: HeaderProps) {
  const styles = useThemedStyle(financialCompassSliderStyle);
  const { t } = useAppTranslation();
  const ids = useHeaderIds();

  return (
    <>
      <SectionHeader title={title} titleIds={ids.title} />
      <TouchableOpacity activeOpacity={0.85} onPress={onPress} {...ids.button}>
        <Picture name="navyGradient" style={styles.totalTile}>
          <CardFigure isHeadline label={t('common.totaldebt')} value={total} />
        </Picture>
      </TouchableOpacity>
    </>
  );
}
