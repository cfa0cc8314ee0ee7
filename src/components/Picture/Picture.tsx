import { StyleSheet, View, type ViewProps } from 'react-native';

import { VectorFile } from '@/platform/vectorFile/vectorFile';

import { resolveColor } from '../theme/colors';
import { useTheme } from '../theme/useTheme';
import { Images, type Artwork, type ImageKey } from './Images';

export interface PictureProps extends ViewProps {
  name: ImageKey;
  /** When absent, a ground covers its box and any other picture fits into it. */
  resizeMode?: 'cover' | 'contain';
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  art: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});

/** Draws a piece of artwork in the box that `style` or the children give it; children lie over it. */
export function Picture({ name, resizeMode, style, children, ...viewProps }: PictureProps) {
  const { colors } = useTheme().theme;
  const art: Artwork = Images[name];
  const base = 'base' in art && art.base ? { backgroundColor: resolveColor(colors, art.base) } : undefined;

  return (
    <View {...viewProps} style={[styles.box, base, style]}>
      <View style={styles.art} aria-hidden>
        {'Drawing' in art ? <art.Drawing /> : <VectorFile file={art.file} resizeMode={resizeMode ?? art.resizeMode} />}
      </View>
      {children}
    </View>
  );
}
