/*
 * Lists tiles that each open a screen, under a common header. The content items pass through
 * quickActionsOf, which sorts them and turns their links into screen names, so a tile that reaches
 * the render has somewhere to go. The result is kept in state for the life of the component, and
 * without tiles the whole section is left out.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { SectionHeader } from '@/components/SectionHeader/SectionHeader';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { navigate } from '@/navigation/navigationService';
import { getOrderedItems } from '@/services/content/getOrderedItems';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { DashboardIDs } from '../DashboardIDs';
import { quickActionsOf } from './quickActions';

/** The guest's tiles, which lead to the reports' product pages. */
export function NonLoginFinancialReports() {
  const styles = useThemedStyle(nonLoginFinancialReportsStyle);
  const { t } = useAppTranslation();
  // The initialiser runs on the first render alone, so sorting and link reading are not repeated.
  // Content that changes later shows after the next mount.
  const [tiles] = useState(() => quickActionsOf(getOrderedItems('homepage.quickactions')));
  // Items whose links name no known screen are already dropped, so a filled content list can still
  // end here.
  if (tiles.length === 0) return null;

  // The index is part of the React key, which keeps keys distinct when two items share theirs. The
  // element ids count positions after sorting and dropping: if the second item is dropped, the
  // third takes the id of index 1.
  return (
    <View style={styles.section}>
      <SectionHeader title={t('common.quickactions')} titleIds={DashboardIDs.quickActionsHeader} />
      <View {...DashboardIDs.quickActions} style={styles.list}>
        {tiles.map(({ key, title, desc, navigateTo }, index) => (
          <TouchableOpacity
            key={`${key}-${index}`}
            {...DashboardIDs.quickAction(index)}
            activeOpacity={0.7}
            onPress={() => navigate(navigateTo)}
            style={styles.tile}
          >
            <View style={styles.texts}>
              <Text {...DashboardIDs.quickActionTitle(index)} font="DMSansSemiBold" variant="md">
                {title}
              </Text>
              <Text {...DashboardIDs.quickActionDescription(index)} variant="xs" color="body500" numberOfLines={2}>
                {desc}
              </Text>
            </View>
            <View style={styles.badge}>
              <Icon name="upRight" size={20} />
            </View>
          </TouchableOpacity>
        ))}
      </View>
    </View>
  );
}

/**
 * The texts take the free width, which pushes the badge to the end of the tile and makes long
 * descriptions wrap.
 */
const nonLoginFinancialReportsStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    section: { gap: spacing(16) },
    list: { gap: spacing(8) },
    tile: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing(12),
      padding: spacing(16),
      borderRadius: radius.sm,
      backgroundColor: colors.body100,
    },
    texts: { flex: 1, gap: spacing(2) },
    badge: { padding: spacing(8), borderRadius: radius.xl, backgroundColor: colors.primary },
  });
