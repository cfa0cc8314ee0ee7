/*
 * Checks what assistive technology gets from a text with an identifier: the words of nested texts
 * joined into one value, first on the text itself and then on the box around it.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { fixedID } from '../elementIds/elementIds';
import { Text } from './Text';

it('is read by its words after its identifier, under VoiceOver by a box that stands in its place', async () => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(true);
  render(
    <Text {...fixedID('score')} style={{ flex: 1, lineHeight: 20 }}>
      {1450} <Text {...fixedID('unit')}>puan</Text>
    </Text>,
  );
  // A phone's text knows no `aria-valuetext`, though the matchers do.
  expect(screen.getByTestId('score')).toHaveProp('accessibilityValue', { text: '1450 puan' });

  // The screen reader's state arrives by a promise, so the box appears only after the first
  // drawing. It takes over `flex` but not `lineHeight`.
  await waitFor(() => expect(screen.root.type).toBe('View'));
  expect(screen.root.props).toMatchObject({ accessibilityLabel: 'score', accessibilityValue: { text: '1450 puan' } });
  expect(screen.root.props.style).toEqual({ flex: 1 });
});
