import type { ElementIdProps } from './elementIds';

/** The identifiers of a component's inner part: the caller's with the part's name, and none where the caller gave none. */
export function partIds(
  { testID, accessibilityLabel }: Partial<ElementIdProps>,
  part: string,
): Partial<ElementIdProps> {
  return {
    testID: testID ? `${testID}_${part}` : undefined,
    accessibilityLabel: accessibilityLabel ? `${accessibilityLabel}_${part}` : undefined,
  };
}
