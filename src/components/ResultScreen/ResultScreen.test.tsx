/*
 * Checks which title and main button the result screen shows for the params it is opened with.
 */
import { screen } from '@testing-library/react-native';

import { renderScreen } from '@test/renderScreen';

import { ResultScreen } from './ResultScreen';

const mainButton = { label: 'Tamam', onPress: () => {} };

// The last row passes no params and expects the failure title with the screen's own button.
it.each([
  [{ status: 'success', mainButton }, 'İşleminiz Tamamlandı', 'Tamam'],
  [{ status: 'error', mainButton }, 'İşleminiz Başarısız', 'Tamam'],
  [{ status: 'success', message: 'E-posta güncellendi', mainButton }, 'E-posta güncellendi', 'Tamam'],
  [undefined, 'İşleminiz Başarısız', 'Ana Sayfaya Dön'],
] as const)('opened with %j says "%s"', (params, title, button) => {
  renderScreen(<ResultScreen route={{ name: 'ResultScreen', params }} />);
  // Matched by its ending, since the id begins with a part that depends on the screen.
  expect(screen.getByTestId(/_text_result_screen_title$/)).toHaveTextContent(title);
  expect(screen.getByTestId(/_btn_result_screen_button_primary$/)).toHaveTextContent(button);
});
