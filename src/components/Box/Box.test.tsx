/*
 * Opens three pages with a logged-in member and inspects the labelled elements on each. Those
 * labelled by an identifier are split into the ones hidden from a screen reader and the ones it
 * stops on.
 */
import { screen } from '@testing-library/react-native';
import type { ViewProps } from 'react-native';

import { connectBackend } from '@test/connectBackend';
import { renderNavigator } from '@test/renderNavigator';

import { isLabelledByIdentifier } from '../elementIds/elementIds';

it.each([
  ['rent-calculator', 'rent_increase_calculator_btn_calculation'],
  ['profile', 'profile_card_personal-info'],
  ['financial-movements-filter', /^currency_input_label_/],
])('lets a screen reader stop on "%s" only where there are words', async (link, id) => {
  await renderNavigator({ link, loggedIn: { backend: await connectBackend() } });
  // The query below does not wait, so the page has to be drawn first.
  await screen.findAllByTestId(id);

  const labelled: ViewProps[] = screen.getAllByLabelText(/./).map(element => element.props);
  const identified = labelled.filter(props => isLabelledByIdentifier(props));
  const passedOver = identified.filter(props => props.importantForAccessibility === 'no');
  const stops = identified.filter(props => !passedOver.includes(props));
  // A stop is acceptable with an identifier for a label if it has a value text or a hint.
  const wordless = stops.filter(props => !props.accessibilityValue?.text && !props.accessibilityHint);

  expect(wordless.map(props => props.testID)).toEqual([]);
  // Nothing that can be pressed may be passed over, or a screen reader could not reach it.
  expect(passedOver.filter(props => props.accessible || props.onResponderRelease)).toEqual([]);
});
