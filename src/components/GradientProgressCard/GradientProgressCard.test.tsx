/*
 * Renders the whole card and checks two things a user meets: what its corner shows, and what the
 * owner hears when the accordion button is pressed.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@test/renderScreen';

import { Text } from '../Text/Text';
import { GradientProgressCard } from './GradientProgressCard';

it.each([
  [{ value: 27, isIncreasing: true }, ['%27']],
  [{ value: 0, isIncreasing: false }, []],
  [undefined, ['17.12.2026']],
])('shows in its corner, for the change %p, %p', (monthlyChange, texts) => {
  renderScreen(<GradientProgressCard monthlyChange={monthlyChange} reportCreateDate="17.12.2026" />);
  // The pattern matches a percentage or the date, so a row also fails if both appear together.
  expect(screen.queryAllByText(/^%|2026/).map(text => text.props.children)).toEqual(texts);
});

it('tells its owner of each unfolding and folding', () => {
  const onChange = jest.fn();
  // The button exists only when there is accordion content; an empty element is enough.
  renderScreen(<GradientProgressCard cardHeight={182} accordionContent={<Text />} accordionOnChange={onChange} />);

  fireEvent.press(screen.getByTestId('test_text_accordion_button'));
  fireEvent.press(screen.getByTestId('test_text_accordion_button'));
  expect(onChange.mock.calls).toEqual([[true], [false]]);
});
