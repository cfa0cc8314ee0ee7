/*
 * Checks the rules by which a legal text counts as approved, and which addresses its links may
 * open. Approval needs a press on the button and a page that answers it from the end of the text.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@test/renderScreen';

import { isAllowedLink } from './readerPage';
import { TextWall } from './TextWall';

const wall = (text: string, onPress: () => void) => (
  <TextWall testID="wall" title="Üyelik Sözleşmesi" text={text} buttonTitle="Okudum" onPress={onPress} />
);

beforeEach(() => jest.useFakeTimers());

// An empty text gives no approval however often the button is pressed, since the press returns
// before the page is asked.
it.each([
  ['<p>Madde 1</p>', [['Üyelik Sözleşmesi']]],
  ['', []],
])('at the end of "%s" approves %j', (text, approvals) => {
  const onPress = jest.fn();
  renderScreen(wall(text, onPress));
  expect(screen.getByTestId('wall_title_uyelik-sozlesmesi')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Okudum'));
  expect(onPress.mock.calls).toEqual(approvals);
});

it('takes no word from the page that a press has not asked for', () => {
  const onPress = jest.fn();
  renderScreen(wall('<p>Madde 1</p>', onPress));
  const page = screen.getByTestId('wall_webview');
  // The key is made anew for each wall, so it is read from the script's nonce. The message "false"
  // fails for lack of the key; "<key> end" carries it, but no press has asked.
  const key = /nonce="(\w+)"/.exec(page.props.children)![1];
  for (const message of ['false', `${key} end`]) fireEvent(page, 'message', message);
  expect(onPress).not.toHaveBeenCalled();
});

it.each([
  ['https://www.veltora.example/kosullar', true],
  ['http://WWW.zorvast.example', true],
  ['mailto:destek@veltora.example', true],
  ['https://www.veltora.example.other.example', false],
  ['https://www.veltora.example@other.example', false],
  ['javascript://www.veltora.example/%0aalert(1)', false],
  ['/kosullar', false],
])('may open %s: %s', (address, isAllowed) => {
  expect(isAllowedLink(address)).toBe(isAllowed);
});
