/*
 * Checks what a screen reader is told about a pressable area: the words of the texts inside it, or
 * the `aria-label` where one is given.
 */
import { render, screen } from '@testing-library/react-native';

import { fixedID } from '../elementIds/elementIds';
import { Text } from '../Text/Text';
import { TouchableOpacity } from './TouchableOpacity';

/**
 * A text within a text, in a component of its own: it must be read as one piece, "100 TL", with a
 * comma only between it and its neighbour.
 */
const Debt = ({ amount }: { amount: number }) => (
  <Text>
    {amount} <Text>TL</Text>
  </Text>
);

const card = (amount: number, words?: string) => (
  <TouchableOpacity {...fixedID('card')} aria-label={words}>
    <Text>Borç</Text>
    <Debt amount={amount} />
  </TouchableOpacity>
);

it('keeps its identifier as its label on a phone, and is read by what it shows', () => {
  render(card(100));
  expect(screen.getByLabelText('card')).toHaveAccessibilityValue({ text: 'Borç, 100 TL' });

  // The words must follow a text that changes after the first drawing.
  screen.rerender(card(250));
  expect(screen.getByLabelText('card')).toHaveAccessibilityValue({ text: 'Borç, 250 TL' });

  screen.rerender(card(250, 'Kartı aç'));
  expect(screen.getByLabelText('card')).toHaveAccessibilityValue({ text: 'Kartı aç' });
});

it('is named by the words of its texts, not by their identifiers, when it has no label', () => {
  render(
    <TouchableOpacity>
      <Text {...fixedID('title')}>Borç</Text>
      <Debt amount={100} />
    </TouchableOpacity>,
  );
  expect(screen.getByRole('button')).toHaveAccessibleName('Borç, 100 TL');
});
