/*
 * Draws the card of a scanned cheque, with a part that folds. The amount and due date are in view
 * from the start; the toggle at the lower edge unfolds CheckInfoContent below them. useAccordion
 * holds the folding state and the animated height, which it takes from the panel's layout. The
 * content's button opens the sheet that lists the company's officials.
 */
import { Animated, StyleSheet, View } from 'react-native';

import { BankLogo } from '@/components/BankLogo/BankLogo';
import { useSheet } from '@/components/BottomSheet/useSheet';
import { useAccordion } from '@/components/GradientProgressCard/useAccordion';
import { Icon } from '@/components/Icon/Icon';
import type { ResponsiveHelpers } from '@/components/theme/responsiveHelpers';
import type { AppTheme } from '@/components/theme/themes';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { needsWholeRow } from '@/features/cheques/needsWholeRow';
import { bankLogoUri } from '@/services/pictureUris';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { Columns } from '../parts/Card';
import { cardStyle } from '../parts/cardStyle';
import { Heading } from '../parts/Heading';
import { useElementIds } from '../parts/useElementIds';
import { CheckInfoContent, ChequeField } from './CheckInfoContent';
import { CompanyAuthoritiesModal } from './CompanyAuthoritiesModal';
import type { ScannedCheque } from './readQrReport';

/** The scanned cheque: its amount and due date, and the rest when unfolded. */
export function CheckDetailsSection({ cheque }: { cheque: ScannedCheque }) {
  // Both sets are merged into one object; where they share a name, the section's own style wins.
  const styles = { ...useThemedStyle(cardStyle), ...useThemedStyle(checkDetailsSectionStyle) };
  const { t } = useAppTranslation();
  const ids = useElementIds();
  // Kept here and not in the folding part, so the sheet's state does not go when that part is
  // unmounted.
  const officialsSheet = useSheet();
  // The first line stands outside what folds, so the card has its height before anything is measured.
  const { panel, measure, toggle, isUnfolded, height } = useAccordion(0);

  // An amount that needs a whole row puts the due date beneath it instead of beside it. The panel
  // is mounted only while isUnfolded is true, and measure reads its height as soon as it is laid
  // out. The toggle has only an icon, so aria-label and aria-expanded tell a screen reader what it
  // does.
  return (
    <View style={[styles.card, styles.section]}>
      <View style={[styles.line, styles.head]}>
        <Heading style={styles.wide} {...ids.text('checkInfoTitle')}>
          {t('financialreports.checkinfo')}
        </Heading>
        <View style={styles.bank}>
          <BankLogo uri={bankLogoUri(cheque.bankCode)} name={cheque.bankName} />
        </View>
      </View>
      <Columns isStacked={needsWholeRow(cheque.checkAmount)}>
        <ChequeField cheque={cheque} field="checkAmount" />
        <ChequeField cheque={cheque} field="maturityDate" />
      </Columns>
      <Animated.View style={[styles.fold, { height }]}>
        {isUnfolded && (
          <View ref={panel} onLayout={measure} style={styles.panel}>
            <CheckInfoContent cheque={cheque} onCompanyAuthoritiesPress={() => officialsSheet.open()} />
          </View>
        )}
      </Animated.View>
      <TouchableOpacity
        onPress={toggle}
        aria-expanded={isUnfolded}
        aria-label={t('financialreports.checkinfo')}
        style={styles.toggle}
        {...ids.button('expandDetails')}
      >
        <Icon name="chevronUpDown" size={20} />
      </TouchableOpacity>

      <CompanyAuthoritiesModal sheet={officialsSheet} authorities={cheque.companyAuthorities} />
    </View>
  );
}

function checkDetailsSectionStyle({ colors }: AppTheme, { spacing, responsiveWidth }: ResponsiveHelpers) {
  // The button's size sets the space around it, as half of it hangs below the card. If
  // responsiveWidth(48) gives 48 and spacing(4) gives 4, the padding is 28, which clears the
  // button's upper 24 by 4, and the margin is 20.
  const toggle = responsiveWidth(48);

  // The panel is positioned absolutely so that it takes its full height even while the wrapper is
  // 0 high; in the normal flow it could not be measured freely. The wrapper's hidden overflow
  // clips it during the animation.
  return StyleSheet.create({
    section: { gap: 0, paddingBottom: toggle / 2 + spacing(4), marginBottom: toggle / 2 - spacing(4) },
    head: { marginBottom: spacing(16) },
    bank: { maxWidth: responsiveWidth(140) },
    fold: { overflow: 'hidden' },
    panel: { position: 'absolute', top: 0, left: 0, right: 0, gap: spacing(12), paddingTop: spacing(12) },
    toggle: {
      position: 'absolute',
      right: spacing(16),
      bottom: -toggle / 2,
      width: toggle,
      height: toggle,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: toggle / 2,
      backgroundColor: colors.darkBlue,
    },
  });
}
