import { StyleSheet, View } from 'react-native';

import { clamp } from '@/services/format';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { AppTheme } from '../theme/themes';
import { useThemedStyle } from '../theme/useThemedStyle';

const HEIGHT = 8;

interface ProgressBarProps {
  progress?: number | string;
  /** For a card that is pressed as a whole, which says the debt and the limit in its texts. */
  'aria-hidden'?: boolean;
}

/** Debt against limit: the used share is red, the free share green. What is no number leaves the bar empty. */
export function ProgressBar({ progress, 'aria-hidden': isHidden }: ProgressBarProps) {
  const styles = useThemedStyle(progressBarStyle);
  const { t } = useAppTranslation();
  const percent = clamp(Number(progress));

  return (
    <View
      accessible
      aria-hidden={isHidden}
      role="progressbar"
      aria-label={t('limitbar.label')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      style={styles.track}
    >
      <View style={[styles.fill, { width: `${percent}%` }]} />
    </View>
  );
}

const progressBarStyle = ({ colors }: AppTheme) =>
  StyleSheet.create({
    track: { height: HEIGHT, borderRadius: HEIGHT / 2, overflow: 'hidden', backgroundColor: colors.successLight },
    fill: { height: HEIGHT, borderRadius: HEIGHT / 2, backgroundColor: colors.error },
  });
