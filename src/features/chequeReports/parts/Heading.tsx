import { Text, type TextProps } from '@/components/Text/Text';

/** Over a part of a page. */
export function Heading(props: TextProps) {
  return <Text role="heading" font="SpaceGroteskSemiBold" variant="lg" {...props} />;
}

/** At the top of a card. */
export function CardTitle(props: TextProps) {
  return <Text font="DMSansSemiBold" variant="md" color="accentText" {...props} />;
}
