import { fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { renderScreen } from '@test/renderScreen';

import { ConfirmationModal, type ConfirmationModalHandle } from './ConfirmationModal';

beforeEach(() => jest.useFakeTimers());

it.each([
  ['ask_confirm_button', ['confirmed']],
  ['ask_cancel_link', ['cancelled']],
  ['ask_iconButton_close', []],
])('closes at %s and answers %j', async (control, expected) => {
  const modal = createRef<ConfirmationModalHandle>();
  const answers: string[] = [];
  renderScreen(
    <ConfirmationModal
      ref={modal}
      testID="ask"
      onConfirm={() => answers.push('confirmed')}
      onCancel={() => answers.push('cancelled')}
    />,
  );
  modal.current!.open();
  expect(await screen.findByTestId('ask')).toHaveTextContent('SilVazgeç');

  fireEvent.press(screen.getByTestId(control));
  expect(answers).toEqual(expected);
  expect(screen.queryByTestId('ask')).toBeNull();
});
