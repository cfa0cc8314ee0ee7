import type { ViewProps } from 'react-native';

import { labelOfIdentifier } from '@/platform/screenReader/screenReader';

/** The text by which automated tests find an element. On a phone it is the element's label too. */
export interface ElementIdProps {
  testID: string;
  accessibilityLabel: string | undefined;
}

const KINDS = [
  'text',
  'input',
  'btn',
  'switch',
  'select',
  'modal',
  'list',
  'card',
  'radio',
  'checkbox',
  'tab',
  'container',
  'icon',
] as const;
type ElementKind = (typeof KINDS)[number];

const KIND_IN_IDENTIFIER = new RegExp(`_(${KINDS.join('|')})_`);

export const toSnakeCase = (text: string) => text.replace(/[A-Z]/g, '_$&').replace(/^_/, '').toLowerCase();

/** An identifier that follows no pattern. */
export const fixedID = (id: string) => ({ testID: id, accessibilityLabel: labelOfIdentifier(id) });

/**
 * Such a label says nothing to a member: the element's words must follow it as its value. A few elements have a
 * `testID` of their own beside it.
 */
export const isLabelledByIdentifier = ({ testID, accessibilityLabel }: Partial<ElementIdProps>) =>
  accessibilityLabel ? accessibilityLabel === testID || KIND_IN_IDENTIFIER.test(accessibilityLabel) : false;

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
