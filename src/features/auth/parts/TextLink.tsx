import { StyleSheet } from 'react-native';

import { Button, type ButtonProps } from '@/components/Button/Button';
import type { AppTheme } from '@/components/theme/themes';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

/** An underlined way out of a form. */
export function TextLink(props: ButtonProps) {
  const styles = useThemedStyle(textLinkStyle);
  return (
    <Button
      variant="text"
      size="md"
      underlined
      customStyle={styles.link}
      customTextStyle={styles.text}

      {...props}
    />
  );
}

const textLinkStyle = ({ colors }: AppTheme) =>
  StyleSheet.create({
    link: { paddingHorizontal: 0 },
    text: { color: colors.accentText },
  });
