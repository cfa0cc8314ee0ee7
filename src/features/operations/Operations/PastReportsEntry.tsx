/*
 * Draws the row that leads to the past reports. A press does not navigate by itself but starts a
 * check in the probe hook, which opens the page or tells why it cannot. The sheet for a refused
 * member is rendered beside the row and is controlled by the hook.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import { Icon } from '@/components/Icon/Icon';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { UnauthorizedSheet } from '@/features/reports/history/UnauthorizedSheet';
import { usePastReportsProbe } from '@/features/reports/history/usePastReportsProbe';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { operationsStyle } from './operationsStyle';

export function PastReportsEntry() {
  const styles = useThemedStyle(operationsStyle);
  const { t } = useAppTranslation();
  // `isProbing` disables the row during a check, so an impatient second press does not start
  // another one.
  const { unauthorizedSheet, openPastReports, isProbing } = usePastReportsProbe();

  return (
    <>
      <TouchableOpacity
        {...ElementIDs.button('Operations', 'pastReports')}
        activeOpacity={0.7}
        disabled={isProbing}
        onPress={() => void openPastReports()}
        style={styles.entry}
      >
        <Text font="DMSansMedium" variant="md" style={styles.fill}>
          {t('operations.pastReports')}
        </Text>
        <Icon name="right" size={24} />
      </TouchableOpacity>
      <UnauthorizedSheet sheet={unauthorizedSheet} />
    </>
  );
}
