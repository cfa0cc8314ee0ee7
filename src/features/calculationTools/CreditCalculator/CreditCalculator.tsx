/*
 * Shows an explanation and one card for each loan type. A press on a card stores the type and
 * opens the loan form, which reads it back from the store. Which types there are, and in what
 * order, is decided by CREDIT_TYPE_LIST, which also gives the form its tabs.
 */
import { StyleSheet, View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { Explanation } from '@/components/Explanation/Explanation';
import { Picture } from '@/components/Picture/Picture';
import { RemoteSvg } from '@/components/RemoteSvg/RemoteSvg';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { storageUri } from '@/services/pictureUris';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppDispatch } from '@/store/hooks';

import { setCreditType } from '../calculationToolsSection';
import { CREDIT_TYPE_LIST, type LoanType } from '../creditTypes';
import { creditCalculatorStyle } from './creditCalculatorStyle';

const SCREEN = ScreenNames.CreditCalculator;

/** The choice of the loan type, before the loan form. */
export function CreditCalculator() {
  const styles = useThemedStyle(creditCalculatorStyle);
  const { c } = useAppTranslation();

  return (
    <View style={styles.page}>
      <Explanation {...ElementIDs.text(SCREEN, 'infoTitle')}>{c('calculation.calculateloan').desc}</Explanation>
      {CREDIT_TYPE_LIST.map(loanType => (
        <LoanTypeCard key={loanType.key} loanType={loanType} />
      ))}
    </View>
  );
}

/**
 * The CMS key in card serves twice: t gives the title of the card, and c the whole entry, from
 * which the picture is taken.
 */
function LoanTypeCard({ loanType: { key, testKey, card } }: { loanType: LoanType }) {
  const styles = useThemedStyle(creditCalculatorStyle);
  const { t, c } = useAppTranslation();
  const dispatch = useAppDispatch();
  // The entry may have no image. The card then keeps its gradient, layer and title.
  const { image } = c(card);

  function open() {
    // The type has to be in the store before the form opens, because the navigation passes no
    // parameter. The form finds its active tab from it.
    dispatch(setCreditType(key));
    navigate(ScreenNames.CreditTypeCalculator);
  }

  // The order of the children is the order of painting: the remote picture over the gradient, then
  // the layer over the whole picture, and the title last so that nothing covers it. An
  // activeOpacity of 1 means that the card does not fade while pressed.
  return (
    <TouchableOpacity
      {...ElementIDs.card(SCREEN, `credit_type_${testKey}`)}
      activeOpacity={1}
      onPress={open}
      style={styles.card}
    >
      <Picture name="navyGradient" style={styles.ground}>
        <View style={StyleSheet.absoluteFill}>
          {image ? <RemoteSvg uri={storageUri(image)} width="100%" height="100%" /> : null}
        </View>
        <Picture name="layer" style={StyleSheet.absoluteFill} />
        <Text font="SpaceGroteskSemiBold" variant="xl" color="secondaryText" style={styles.title}>
          {t(card)}
        </Text>
      </Picture>
    </TouchableOpacity>
  );
}
