/*
 * Draws a card with an icon, two texts and a button on a background picture. The caller chooses
 * the texts, the icon and the picture, while the destination of the button is fixed to the risk
 * report's tutorial. The texts arrive as keys and are translated here, at the moment of drawing.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button/Button';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { Icon, type IconName } from '@/components/Icon/Icon';
import type { ImageKey } from '@/components/Picture/Images';
import { Picture } from '@/components/Picture/Picture';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

interface FinancialCompassCardProps {
  /** The three texts are CMS keys. */
  title: string;
  subtitle: string;
  buttonTitle: string;
  /**
   * The name of an icon, not a text to translate, although it is called a title.
   */
  iconTitle: IconName;
  /**
   * The key of the picture behind the card, handed to Picture as its name.
   */
  backgroundImg: ImageKey;
}

/**
 * Built once when the module loads and tied to the Dashboard screen, so the ids stay the same
 * wherever the card is drawn.
 */
const IDS = {
  title: ElementIDs.text(ScreenNames.Dashboard, 'financialCompassCardTitle'),
  subtitle: ElementIDs.text(ScreenNames.Dashboard, 'financialCompassCardSubTitle'),
  button: ElementIDs.button(ScreenNames.Dashboard, 'financialCompassCardButton'),
};

/** Stands in the slider's place while the compass has nothing to show, and leads to the risk report. */
export function FinancialCompassCard(props: FinancialCompassCardProps) {
  const { title, subtitle, buttonTitle, iconTitle, backgroundImg } = props;
  // The style function is a const declared further down. That works because this line runs at
  // drawing time, after the whole module has been evaluated.
  const styles = useThemedStyle(FinancialCompassCardStyle);
  const { t } = useAppTranslation();

  return (
    <Picture name={backgroundImg} style={styles.card}>
      <Icon name={iconTitle} size={30} />
      <View style={styles.column}>
        <Text font="SpaceGroteskSemiBold" variant="lg" color="secondaryText" {...IDS.title}>
          {t(title)}
        </Text>
        <Text variant="xs" color="secondaryText" style={styles.subtitle} {...IDS.subtitle}>
          {t(subtitle)}
        </Text>
        <Button
          title={t(buttonTitle)}
          variant="inverse"
          size="sm"
          onPress={() => navigate(ScreenNames.RiskReportTutorial)}
          customStyle={styles.button}
          customTextStyle={styles.buttonLabel}
          {...IDS.button}
        />
      </View>
    </Picture>
  );
}

/**
 * The column takes the width left beside the icon, so that long texts wrap instead of running out
 * of the card. Inside it the button would stretch to the full width; alignSelf keeps it as wide as
 * its label and padding.
 */
const FinancialCompassCardStyle = ({ radius }: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    card: { flexDirection: 'row', gap: spacing(12), padding: spacing(16), borderRadius: radius.sm },
    column: { flex: 1, gap: spacing(6) },
    subtitle: { lineHeight: fontScale(18), opacity: 0.9 },
    button: {
      alignSelf: 'flex-start',
      height: spacing(32),
      marginTop: spacing(6),
      paddingHorizontal: spacing(16),
    },
    buttonLabel: { fontSize: fontScale(12) },
  });
