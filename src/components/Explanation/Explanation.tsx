import { Text, type TextProps } from '../Text/Text';
import { useResponsive } from '../theme/useResponsive';

/** The grey sentence under a page's title, which says what to do there. */
export function Explanation({ style, ...textProps }: TextProps) {
  const { fontScale } = useResponsive();
  return <Text variant="md" color="body500" style={[{ lineHeight: fontScale(22) }, style]} {...textProps} />;
}
