import type { TextProps } from 'react-native';

/** A real anchor: a text with a press handler would not answer the keyboard. */
export const textLink = (address: string, takesPress: () => boolean) =>
  ({
    href: address,
    hrefAttrs: { target: '_blank', rel: 'noopener noreferrer' },
    onPress: event => takesPress() || event.preventDefault(),
  }) as TextProps;
