/*
 * Renders the banner with a store, so that its close button is judged by the error left in the
 * state, and then checks what is drawn with and without `visible`.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { setError } from '@/store/errorSection';
import { renderScreen } from '@test/renderScreen';

import { AlertMessage } from './AlertMessage';

it.each([
  ['clears the global error', {}, null],
  ["dispatches the caller's own action", { setDispatch: setError, dispatchValue: 'Başka' }, 'Başka'],
])('%s when it is closed', (_, props, message) => {
  // The error starts as 'Hata', so null proves the clearing, and 'Başka' proves that
  // `dispatchValue` went through `setDispatch`.
  const { store } = renderScreen(<AlertMessage visible text="Hata" {...props} />, { actions: [setError('Hata')] });
  // Matched by its ending, since the screen's part comes first in the identifier.
  fireEvent.press(screen.getByTestId(/_btn_infoButton$/));
  expect(store.getState().error.message).toBe(message);
});

it('tells its title from its message, and shows neither while it is not visible', () => {
  renderScreen(<AlertMessage visible textTitle="Uyarı" text="Hata" showCloseButton={false} />);
  expect(screen.getByTestId(/_text_titleText$/)).toHaveTextContent('Uyarı');
  expect(screen.getByTestId(/_text_infoTitle$/)).toHaveTextContent('Hata');
  expect(screen.queryByRole('button')).toBeNull();

  // `visible` is left out here, which counts as hidden.
  screen.rerender(<AlertMessage text="Hata" />);
  expect(screen.queryByText('Hata')).toBeNull();
});
