import { useEffect } from 'react';
import { Keyboard, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import type { ImageKey } from '../Picture/Images';
import { Picture } from '../Picture/Picture';

interface BlackoutProps {
  isVisible?: boolean;
  backgroundImageSource?: ImageKey;
  logoSource?: ImageKey;
  logoStyle?: StyleProp<ViewStyle>;
  secondaryImageSource?: ImageKey;
  secondaryImageStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    zIndex: 9999,
    elevation: 9999,
    alignItems: 'center',
    justifyContent: 'center',
  },
  logo: { width: '50%', height: '20%' },
  bottom: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '32%' },
});

/** Hides the whole window, and takes every touch. */
export function BlackoutOrganism({
  isVisible = false,
  backgroundImageSource = 'blackout_organizm',
  logoSource,
  logoStyle,
  secondaryImageSource,
  secondaryImageStyle,
  testID = 'blackout-overlay',
}: BlackoutProps) {
  useEffect(() => {
    if (isVisible) Keyboard.dismiss();
  }, [isVisible]);

  if (!isVisible) return null;
  return (
    <Picture
      name={backgroundImageSource}
      resizeMode="cover"
      testID={testID}
      accessibilityViewIsModal
      style={styles.layer}
    >
      {logoSource && <Picture name={logoSource} resizeMode="contain" style={[styles.logo, logoStyle]} />}
      {secondaryImageSource && (
        <Picture name={secondaryImageSource} resizeMode="cover" style={[styles.bottom, secondaryImageStyle]} />
      )}
    </Picture>
  );
}
