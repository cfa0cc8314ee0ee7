/** The text by which automated tests find an element, under both names. */
export interface ElementIdProps {
  testID: string;
  accessibilityLabel: string;
}

type ElementKind =
  | 'text'
  | 'input'
  | 'btn'
  | 'switch'
  | 'select'
  | 'modal'
  | 'list'
  | 'card'
  | 'radio'
  | 'checkbox'
  | 'tab'
  | 'container'
  | 'icon';

export const toSnakeCase = (text: string) => text.replace(/[A-Z]/g, '_$&').replace(/^_/, '').toLowerCase();

/**
 * An identifier that follows no pattern. A spread takes its `testID` alone: as the label of an element that is drawn, a
 * screen reader would read it aloud.
 */
export const fixedID = (id: string): ElementIdProps =>
  Object.defineProperty({ testID: id, accessibilityLabel: id }, 'accessibilityLabel', { enumerable: false });

export function generateElementID(screen: string, kind: ElementKind, name: string): ElementIdProps {
  return fixedID(`${toSnakeCase(screen)}_${kind}_${name}`);
}

const ofKind = (kind: ElementKind) => (screen: string, name: string) => generateElementID(screen, kind, name);

export const ElementIDs = {
  text: ofKind('text'),
  input: ofKind('input'),
  button: ofKind('btn'),
  switch: ofKind('switch'),
  dropdown: ofKind('select'),
  modal: ofKind('modal'),
  list: ofKind('list'),
  card: ofKind('card'),
  radioButton: ofKind('radio'),
  tab: ofKind('tab'),
  container: ofKind('container'),
  icon: ofKind('icon'),
};
