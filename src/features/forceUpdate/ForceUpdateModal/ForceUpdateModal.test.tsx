/*
 * Draws the sheet over a store that already holds the request to update, then checks the message
 * and the address handed over by the button.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { addressOpener } from '@/platform/addressOpener/addressOpener';
import { showForceUpdate } from '@/store/forceUpdateSection';
import { renderScreen } from '@test/renderScreen';

import { ForceUpdateModal } from './ForceUpdateModal';

it("shows the server's message and opens its link", async () => {
  const link = 'https://store.example/new';
  renderScreen(<ForceUpdateModal />, {
    actions: [showForceUpdate({ title: 'Güncelleme', message: 'Yeni sürüm hazır', link, code: 'M990' })],
  });

  // The sheet opens from an effect, so its text is awaited before the press.
  await screen.findByText('Yeni sürüm hazır');
  fireEvent.press(screen.getByTestId('forceUpdateUpdateButton'));
  expect(addressOpener.open).toHaveBeenCalledWith(link);
});
