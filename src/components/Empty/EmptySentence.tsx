import { Text, type TextProps } from '../Text/Text';

/** Says why a list or a page has nothing to show. */
export function EmptySentence(props: TextProps) {
  return <Text font="SpaceGroteskSemiBold" variant="lg" align="center" {...props} />;
}
