/*
 * Lists the factors behind the score with their weights in one rounded card. The outer component
 * maps a fixed table to Factor rows; a row reads its name, explanation and picture from the CMS by
 * key and keeps its own open state. Hence several rows can be open at once, and opening one leaves
 * the others as they are.
 */
import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { RemoteSvg } from '@/components/RemoteSvg/RemoteSvg';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { Unfolding } from '@/components/Unfolding/Unfolding';
import { prefersReducedMotion } from '@/platform/motion/motion';
import { storageUri } from '@/services/pictureUris';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

/**
 * The weights are plain texts that nothing adds up or checks: 45 + 32 + 18 + 5 makes 100, which a
 * change has to keep. The cmsKey is also the React key, so it must be unique.
 */
const FACTORS = [
  { cmsKey: 'financialreports.howisitcalculated.paymenthabits', weight: '%45' },
  { cmsKey: 'financialreports.howisitcalculated.debtlimitratio', weight: '%32' },
  { cmsKey: 'financialreports.howisitcalculated.creditusagedensity', weight: '%18' },
  { cmsKey: 'financialreports.howisitcalculated.newcreditproduct', weight: '%5' },
];

/**
 * Sizes the arrow and also enters the indent of the explanation, so a change moves both.
 */
const ICON_SIZE = 24;

/** The four factors of the score, each of which unfolds its explanation. */
export function HowIsItCalculated() {
  const styles = useThemedStyle(howIsItCalculatedStyle);
  const { t } = useAppTranslation();

  return (
    <View>
      <Text role="heading" font="SpaceGroteskSemiBold" variant="lg">
        {t('financialreports.howisitcalculated')}
      </Text>
      <View style={styles.card}>
        {FACTORS.map(factor => (
          <Factor key={factor.cmsKey} {...factor} />
        ))}
      </View>
    </View>
  );
}

function Factor({ cmsKey, weight }: (typeof FACTORS)[number]) {
  const styles = useThemedStyle(howIsItCalculatedStyle);
  const { value, desc, image } = useAppTranslation().c(cmsKey);
  const [isExpanded, setIsExpanded] = useState(false);

  function toggle() {
    // configureNext animates the next layout change, so it is called together with the state
    // change that causes one. It is skipped for those who prefer reduced motion.
    if (!prefersReducedMotion()) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsExpanded(!isExpanded);
  }

  // Without an image in the CMS entry the row has no picture, and the name starts at the row's
  // padding.
  const row = (
    <TouchableOpacity activeOpacity={0.8} aria-expanded={isExpanded} onPress={toggle} style={styles.row}>
      {image ? <RemoteSvg uri={storageUri(image)} /> : null}
      <Text font="DMSansMedium" style={styles.name}>
        {value}
      </Text>
      <Text font="SpaceGroteskSemiBold" variant="md" color="accentText">
        {weight}
      </Text>
      <Icon name={isExpanded ? 'arrowUp' : 'arrowDown'} size={ICON_SIZE} />
    </TouchableOpacity>
  );

  return (
    <Unfolding head={row} isUnfolded={isExpanded} style={styles.factor}>
      <Text color="body500" style={styles.explanation}>
        {desc}
      </Text>
    </Unfolding>
  );
}

/**
 * The explanation is indented to start under the name: 28 is the row's padding of 16 plus its gap
 * of 12, and ICON_SIZE stands for the picture's width. A change to one of these needs the same
 * change in the indent. The card's gap of 1 leaves a thin line between the factors, through which
 * the background shows.
 */
const howIsItCalculatedStyle = ({ colors, radius }: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    card: { marginTop: spacing(20), gap: 1, borderRadius: radius.sm, overflow: 'hidden' },
    factor: { backgroundColor: colors.background },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing(12), padding: spacing(16) },
    name: { flex: 1 },
    explanation: {
      marginLeft: spacing(28) + ICON_SIZE,
      marginRight: spacing(24),
      marginBottom: spacing(16),
      lineHeight: fontScale(20),
    },
  });
