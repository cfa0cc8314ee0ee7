/*
 * Builds the element ids of one calculator field from the screen part and the field's name, so two
 * fields on a screen need different names.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';

export function useCalculateInputIds(name: string) {
  const screen = useScreenPart();
  // The input and the loan term's text share the suffix "value", and differ by the kind of id made
  // from it.
  const named = (suffix: string) => `calcInput_${name}_${suffix}`;

  return {
    container: ElementIDs.container(screen, named('container')),
    inputContainer: ElementIDs.container(screen, named('inputContainer')),
    label: ElementIDs.text(screen, named('label')),
    textInput: ElementIDs.input(screen, named('value')),
    loanTermContainer: ElementIDs.container(screen, named('loanTermContainer')),
    loanTermText: ElementIDs.text(screen, named('value')),
    infoRow: ElementIDs.container(screen, named('infoRow')),
    infoIcon: ElementIDs.container(screen, named('infoIcon')),
    infoText: ElementIDs.text(screen, named('infoText')),
  };
}
