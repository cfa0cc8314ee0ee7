/*
 * Opens the sheet through a control made outside any component, then checks its texts and the
 * callback for closing.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { createSheet } from '@/components/BottomSheet/useSheet';
import { renderScreen } from '@test/renderScreen';

import { UsageBottomSheet } from './UsageBottomSheet';

it('tells of a usage area, and reports its closing', async () => {
  const sheet = createSheet();
  const onClose = jest.fn();
  renderScreen(
    <UsageBottomSheet sheet={sheet} title="Vadeli Çekler" description="Vadesi gelmemiş" onClose={onClose} />,
  );
  // Opening changes state, so it runs inside act.
  act(() => sheet.open());

  expect(await screen.findByTestId('test_text_usage_title')).toHaveTextContent('Vadeli Çekler');
  expect(screen.getByTestId('test_text_usage_description')).toHaveTextContent('Vadesi gelmemiş');
  // The async act also lets work that the press leaves in promises finish before the callback is
  // checked.
  await act(async () => fireEvent.press(screen.getByTestId(/iconButton_close/)));
  expect(onClose).toHaveBeenCalled();
});
