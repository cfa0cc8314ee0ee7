import { fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@test/renderScreen';

import { createSheet } from '../BottomSheet/useSheet';
import { ConfirmationModal } from './ConfirmationModal';

beforeEach(() => jest.useFakeTimers());

it.each([
  ['ask_confirm_button', ['confirmed']],
  ['ask_cancel_link', ['cancelled']],
  ['ask_iconButton_close', []],
])('closes at %s and answers %j', async (control, expected) => {
  const modal = createSheet();
  const answers: string[] = [];
  renderScreen(
    <ConfirmationModal
      sheet={modal}
      testID="ask"
      onConfirm={() => answers.push('confirmed')}
      onCancel={() => answers.push('cancelled')}
    />,
  );
  modal.open();
  expect(await screen.findByTestId('ask')).toHaveTextContent('SilVazgeç');

  fireEvent.press(screen.getByTestId(control));
  expect(answers).toEqual(expected);
  expect(screen.queryByTestId('ask')).toBeNull();
});
