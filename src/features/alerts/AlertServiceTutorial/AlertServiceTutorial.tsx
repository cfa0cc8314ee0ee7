/*
 * Presents the alert service through made-up examples inside the common product page. Two constant
 * tables hold translation keys; the page maps one to SampleWarning and the other to BankAlertCard,
 * the card that also shows real notices. The sign-in state decides the button's text and its
 * destination, and no alert results are read here.
 */
import { StyleSheet, View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { RemoteSvg } from '@/components/RemoteSvg/RemoteSvg';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useTheme } from '@/components/theme/useTheme';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { ProductPage } from '@/features/reports/productPage/ProductPage';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { storageUri } from '@/services/pictureUris';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

import { AlertBox } from '../parts/AlertBox';
import { BankAlertCard } from '../parts/BankAlertCard';

/**
 * `border` names a theme colour. `as const` keeps the names literal, so that SampleWarning can
 * index `colors` with them under type checking. Each entry doubles as the React key and must stay
 * unique.
 */
const SAMPLE_WARNINGS = [
  { entry: 'alertservice.improvepaymentperformance.explanation.1', border: 'error' },
  { entry: 'alertservice.improvepaymentperformance.explanation.2', border: 'orange' },
  { entry: 'alertservice.improvepaymentperformance.explanation.3', border: 'primaryText' },
] as const;

/**
 * One entry supplies two texts: its translation is the card's title, and its description fills the
 * place of the date.
 */
const SAMPLE_NOTICES = [
  { entry: 'alertservice.explanation.3', badge: 'common.cashloan.explanation' },
  { entry: 'alertservice.explanation.4', badge: 'common.creditcard.explanation' },
];

/** The alert service's product page. The service is sold in packages alone. */
export function AlertServiceTutorial() {
  const styles = useThemedStyle(alertServiceTutorialStyle);
  const { t, c } = useAppTranslation();
  // Read from the store through a selector, so the button changes by itself when the member signs
  // in or out.
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);

  return (
    <ProductPage
      screenName={ScreenNames.AlertServiceTutorial}
      introduction={c('alertservice.title').desc}
      button={{
        ...ElementIDs.button(ScreenNames.AlertServiceTutorial, 'buy'),
        title: isAuthenticated ? t('common.buy.button') : t('common.login.button'),
        // Uses the same flag as the title above; change both together, or the button would promise
        // one screen and open another.
        onPress: () => navigate(isAuthenticated ? ScreenNames.Packages : ScreenNames.Login),
      }}
    >
      <View style={styles.samples}>
        <AlertBox title={t('alertservice.improvepaymentperformance.title')}>
          {SAMPLE_WARNINGS.map(warning => (
            <SampleWarning key={warning.entry} {...warning} />
          ))}
        </AlertBox>
        <AlertBox title={t('alertservice.explanation.2')}>
          {SAMPLE_NOTICES.map(({ entry, badge }) => (
            <BankAlertCard key={entry} title={t(entry)} date={c(entry).desc} badgeText={t(badge)} />
          ))}
        </AlertBox>
      </View>
    </ProductPage>
  );
}

/**
 * The prop types come from the table itself, so a new row there needs no change here.
 */
function SampleWarning({ entry, border }: (typeof SAMPLE_WARNINGS)[number]) {
  const styles = useThemedStyle(alertServiceTutorialStyle);
  // The border colour differs from row to row, so it is looked up here and laid over the shared
  // style, whose other values come from the cached sheet.
  const { colors } = useTheme().theme;
  const { t, c } = useAppTranslation();
  // The picture belongs to the translated entry; without one the text takes the whole width.
  const { image } = c(entry);

  return (
    <View style={[styles.warning, { borderColor: colors[border] }]}>
      {image ? <RemoteSvg uri={storageUri(image)} /> : null}
      <Text font="DMSansMedium" variant="xs" style={styles.warningText}>
        {t(entry)}
      </Text>
    </View>
  );
}

/**
 * Declared after the components that use it, which works because they read it while rendering,
 * when the module has finished loading.
 */
const alertServiceTutorialStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    samples: { gap: spacing(24) },
    warning: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing(12),
      padding: spacing(12),
      borderWidth: 1,
      borderRadius: radius.sm,
      backgroundColor: colors.card,
    },
    warningText: { flex: 1 },
  });
