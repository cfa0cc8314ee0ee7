/*
 * Draws a pressable box with a heading, an arrow and the cards its caller passes as children, and
 * navigates to the commercial limits screen on a press. The view type steers both halves: it picks
 * the test identifiers, and it goes into the route twice, as the view to open and as the key for
 * authorisation. The dashboard flag and the reference are not used for drawing; they travel
 * unchanged from the props into the route parameters.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Icon } from '@/components/Icon/Icon';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';

import type { TabType } from './TabType';

export interface LimitsEntryHeading {
  title: string;
  /**
   * Left out or empty, it draws no description line at all.
   */
  desc?: string;
  /** The limits page is then to show the member's own report, not the one on screen. */
  isFromDashboard?: boolean;
  /** Of the report on screen. */
  referenceNo?: string;
}

interface LimitsEntryProps extends LimitsEntryHeading {
  viewType: TabType;
  children: ReactNode;
}

/**
 * Indexed by the view type, so each value of TabType needs a pair here. The keys differ between
 * the views: 'group' gives the description the identifier part 'desc', 'institution' gives it
 * 'description'.
 */
const ID_NAMES = {
  group: { button: 'groupLimitDetail', desc: 'desc' },
  institution: { button: 'financialCompassDetail', desc: 'description' },
};

/** Limit cards under a heading, pressed as one: it opens a view of the company's limits. */
export function LimitsEntry({ viewType, title, desc, isFromDashboard, referenceNo, children }: LimitsEntryProps) {
  const styles = useThemedStyle(limitsEntryStyle);
  const screen = useScreenPart();
  const names = ID_NAMES[viewType];
  // A role can be denied either view.
  const open = () =>
    navigate(ScreenNames.FinancialCompassCommercial, {
      viewType,
      routeAuthKey: viewType,
      isFromDashboard,
      referenceNo,
    });

  return (
    <TouchableOpacity
      activeOpacity={0.85}
      onPress={open}
      style={styles.box}
      {...ElementIDs.button(screen, names.button)}
    >
      <View style={styles.header}>
        <View style={styles.texts}>
          <Text font="SpaceGroteskSemiBold" variant="lg" {...ElementIDs.text(screen, 'title')}>
            {title}
          </Text>
          {desc ? (
            <Text color="body500" {...ElementIDs.text(screen, names.desc)}>
              {desc}
            </Text>
          ) : null}
        </View>
        <Icon name="arrowInBlue" size={40} {...ElementIDs.icon(screen, 'arrowInBlue')} />
      </View>
      {children}
    </TouchableOpacity>
  );
}

/**
 * The texts take the width that the icon and the gap leave (flex: 1), so a long title wraps
 * instead of pushing the arrow out.
 */
const limitsEntryStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    box: { gap: spacing(8), padding: spacing(16), borderRadius: radius.sm, backgroundColor: colors.background },
    header: { flexDirection: 'row', alignItems: 'center', gap: spacing(12), marginBottom: spacing(8) },
    texts: { flex: 1, gap: spacing(2) },
  });
