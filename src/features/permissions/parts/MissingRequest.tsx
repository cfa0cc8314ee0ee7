import { View } from 'react-native';

import { ReadState } from '@/components/ReadState/ReadState';
import { IDLE, type Read } from '@/components/screenHooks/useRead';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { ScreenName } from '@/navigation/screenNames';

import { sharingPageStyle } from './sharingPageStyle';

const NOT_FOUND = 'Talep detayları bulunamadı.';

/** A detail page while it has no request: its header, and nothing to send. */
export function MissingRequest({ screenName, read }: { screenName: ScreenName; read?: Read<unknown> }) {
  const styles = useThemedStyle(sharingPageStyle);
  // Without an answer the request may well be there, and its time is running.
  const failed = read?.kind === 'failed' && read.error ? undefined : NOT_FOUND;

  return (
    <ScreenWrapper screenName={screenName}>
      <View style={styles.body}>
        <ReadState read={read ?? IDLE} texts={{ refused: NOT_FOUND, failed }} />
      </View>
    </ScreenWrapper>
  );
}
