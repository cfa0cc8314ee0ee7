/*
 * Shows a limit in large type with the total debt in a smaller line below it, and a bar under both
 * when a progress is given. The amounts arrive as finished text and are drawn as they are.
 */
import { View } from 'react-native';

import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { ProgressBar } from '@/components/ProgressBar/ProgressBar';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { compassStyle, FIT_ONE_LINE } from './compassStyle';

interface LimitBoxProps {
  title: string;
  limit: string;
  debt: string;
  /** Without it there is no bar: an empty one would say that nothing is owed. */
  progress?: number | string;
  /**
   * Any of the three may be left out: spreading undefined adds no props.
   */
  ids?: Partial<Record<'label' | 'value' | 'debt', ElementIdProps>>;
}

/** A limit and its debt, on a light card. */
export function LimitBox({ title, limit, debt, progress, ids }: LimitBoxProps) {
  const styles = useThemedStyle(compassStyle);
  const { t } = useAppTranslation();

  // The bar is tested against undefined, not for truth, so a progress of 0 still draws one.
  return (
    <View style={styles.card}>
      <View style={styles.stack}>
        <Text font="DMSansMedium" color="accentText" {...ids?.label}>
          {title}
        </Text>
        <Text font="SpaceGroteskSemiBold" variant="xl" {...FIT_ONE_LINE} {...ids?.value}>
          {limit}
        </Text>
        <Text variant="xs" color="body500" {...FIT_ONE_LINE} {...ids?.debt}>
          {`${t('common.totaldebt')}: ${debt}`}
        </Text>
      </View>
      {progress !== undefined && <ProgressBar progress={progress} />}
    </View>
  );
}
