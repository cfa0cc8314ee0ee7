import { View } from 'react-native';

import { Button } from '@/components/Button/Button';
import { Picture } from '@/components/Picture/Picture';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

import { creditScoreDetailStyle } from './creditScoreDetailStyle';

/** Stands in the place of a report that could not be loaded or, without `onRetry`, of one that was never named. */
export function MissingReport({ onRetry }: { onRetry?: () => void }) {
  const styles = useThemedStyle(creditScoreDetailStyle);

  return (
    <View style={[styles.card, styles.missing]}>
      <Picture name="intro3" style={styles.missingPicture} />
      <Text font="DMSansMedium" align="center" style={styles.paragraph}>
        {onRetry
          ? 'Raporunuz şu anda görüntülenemiyor.'
          : 'Görüntülenecek bir rapor yok. Kredi notunuzu sorgulayarak yeni bir rapor alabilirsiniz.'}
      </Text>
      {onRetry && <Button variant="outline" size="md" title="Tekrar Dene" onPress={onRetry} />}
    </View>
  );
}
