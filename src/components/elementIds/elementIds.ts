import type { ViewProps } from 'react-native';

import { labelOfIdentifier } from '@/platform/screenReader/screenReader';

/** The text by which automated tests find an element. On a phone it is the element's label too. */
export interface ElementIdProps {
  testID: string;
  accessibilityLabel: string | undefined;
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

/** An identifier that follows no pattern. */
export const fixedID = (id: string) => ({ testID: id, accessibilityLabel: labelOfIdentifier(id) });

/** A few elements have one identifier as their label and another as their `testID`. */
const JOINED_BY_UNDERSCORES = /^\w+_\w+$/;

/** Such a label says nothing to a member: the element's words must follow it as its value. */
export const isLabelledByIdentifier = ({ testID, accessibilityLabel = '' }: Partial<ElementIdProps>) =>
  Boolean(testID) && (accessibilityLabel === testID || JOINED_BY_UNDERSCORES.test(accessibilityLabel));

/** Android would stop at a box or an icon only to read its identifier. What lies inside is still read. */
export const unspokenIdentifier = (box: Partial<ElementIdProps> & { accessible?: boolean }): ViewProps =>
  isLabelledByIdentifier(box) && !box.accessible ? { importantForAccessibility: 'no' } : {};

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
