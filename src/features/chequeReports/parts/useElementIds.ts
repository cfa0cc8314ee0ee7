/*
 * Binds the builders of `ElementIDs` to the screen from `useScreenPart`, so parts shared by
 * several screens need not be told where they are.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';

/** Names elements under the screen that draws them. */
export function useElementIds() {
  const screen = useScreenPart();
  const text = (name: string) => ElementIDs.text(screen, name);

  return {
    text,
    icon: (name: string) => ElementIDs.icon(screen, name),
    button: (name: string) => ElementIDs.button(screen, name),
    list: (name: string) => ElementIDs.list(screen, name),
    modal: (name: string) => ElementIDs.modal(screen, name),
    // Names a label and its value as a pair, both as texts.
    figure: (label: string, value: string) => ({ label: text(label), value: text(value) }),
  };
}
