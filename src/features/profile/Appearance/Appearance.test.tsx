/*
 * Presses a row under a given stored mode and checks the mode afterwards. Of these cases only the
 * light row under the dark mode changes it; the other rows must ignore the press.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { setTheme } from '@/store/themeSection';
import { renderScreen } from '@test/renderScreen';

import { Appearance } from './Appearance';

it.each([
  ['light', 'Koyu Mod', 'light'],
  ['light', 'Telefon Ayarlarını Kullan', 'light'],
  ['dark', 'Açık Mod', 'light'],
  ['system', 'Açık Mod', 'system'],
] as const)('in the mode %s, a press on "%s" leaves %s', (mode, row, after) => {
  const { store } = renderScreen(<Appearance />, { actions: [setTheme({ mode })] });
  fireEvent.press(screen.getByText(row));
  expect(store.getState().theme.mode).toBe(after);
});
