// No screen uses this today.
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button/Button';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import type { AppTheme } from '@/components/theme/themes';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { getOrderedItems } from '@/services/content/getOrderedItems';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector, useAppStore } from '@/store/hooks';

import type { DashboardComponentsResponse } from '../../dashboardTypes';
import { firstTargetOf, openFirstTarget, openSecondTarget } from '../../guards/personalizedTargets';

interface PersonalizedNavButtonProps {
  /**
   * While this is absent, both buttons still show, with their default titles.
   */
  dashboardComponentsData?: DashboardComponentsResponse;
}

/** Two shortcuts that the server chooses for a member. A guest is offered the sample report and the login. */
export function PersonalizedNavButton({ dashboardComponentsData: components }: PersonalizedNavButtonProps) {
  const styles = useThemedStyle(personalizedNavButtonStyle);
  const { t, lang } = useAppTranslation();
  const screen = useScreenPart();
  // The handlers read the auth state from the store at the moment of the press, so they get its
  // current value without a render for each change of it.
  const store = useAppStore();
  const isMember = useAppSelector(state => state.auth.isAuthenticated);

  // The empty list makes both lookups below fail for a guest, who so gets the default titles even
  // if component data is passed.
  const chosenTitles = isMember ? getOrderedItems('homepage', lang) : [];
  // Gives undefined for a missing id and for an id that the content does not hold; the ?? after
  // each call then puts the default title in.
  const titleOf = (key: string | undefined) => chosenTitles.find(item => item.key === key)?.title;
  const firstTitle = titleOf(components?.birinciButonId) ?? t('homepage.samplereport.button');
  const secondTitle = titleOf(components?.ikinciButonId) ?? t('homepage.getcreditscore.button');

  // Membership decides the target here just as it decides the title above, so the two must change
  // together: a guest who reads of a sample report has to land on its tutorial.
  const openFirst = () =>
    isMember ? openFirstTarget(components, store.getState().auth) : navigate(ScreenNames.RiskReportTutorial);
  // The title is handed on as well, so the guard receives the same words that the member saw on
  // the button.
  const openSecond = () =>
    isMember ? openSecondTarget(components, store.getState().auth, secondTitle) : navigate(ScreenNames.Login);

  return (
    <View style={styles.pair}>
      <Button
        {...ElementIDs.button(screen, firstTargetOf(components))}
        size="md"
        title={firstTitle}
        onPress={openFirst}
        customStyle={styles.first}
        customTextStyle={styles.firstLabel}
      />
      <Button
        {...ElementIDs.button(screen, components?.ikinciSayfaAdi ?? '')}
        size="md"
        title={secondTitle}
        onPress={openSecond}
        customStyle={styles.second}
      />
    </View>
  );
}

/**
 * Spacing comes from the theme's named steps here, not from the responsive helper. Equal flex
 * gives both buttons the same width.
 */
const personalizedNavButtonStyle = ({ colors, spacing }: AppTheme) =>
  StyleSheet.create({
    pair: { flexDirection: 'row', gap: spacing.md },
    first: { flex: 1, backgroundColor: colors.background },
    firstLabel: { color: colors.primaryText },
    second: { flex: 1 },
  });
