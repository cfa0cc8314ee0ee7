import { View, StyleSheet, Image, type StyleProp, type ViewStyle } from 'react-native';

import { RemotePicture } from '@/platform/remotePicture/remotePicture';

import type { AppTheme } from '../theme/themes';
import { useThemedStyle } from '../theme/useThemedStyle';

interface CoverProps {
  testID?: string;
  /** Without one the box stays empty. */
  uri?: string;
  /** The box is twice as wide as high, with round corners, unless this says otherwise. */
  style?: StyleProp<ViewStyle>;
}

/** A raster or vector picture from the object storage that fills its box. Touches go to whatever holds it. */
export function Cover({ uri, style, testID }: CoverProps) {
  const styles = useThemedStyle(coverStyle);
  return (
    <View aria-hidden testID={testID} style={[styles.box, style]}>
      {uri ? <Filling uri={uri} /> : null}
    </View>
  );
}

/** A phone's image view cannot draw vectors. */
function Filling({ uri }: { uri: string }) {
  if (/\.svg($|\?)/i.test(uri)) return <RemotePicture uri={uri} resizeMode="cover" />;
  return <Image source={{ uri }} resizeMode="cover" style={StyleSheet.absoluteFill} />;
}

const coverStyle = ({ colors, radius }: AppTheme) =>
  StyleSheet.create({
    box: {
      // Beside a margin, phones would take the box's width from its height.
      width: '100%',
      aspectRatio: 2,
      borderRadius: radius.sm,
      overflow: 'hidden',
      pointerEvents: 'none',
      backgroundColor: colors.body200,
    },
  });
