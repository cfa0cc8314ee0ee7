import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Text } from 'react-native';

import { AppLoader } from './AppLoader';

it('offers another try when something outside every screen throws', async () => {
  const reports = jest.spyOn(console, 'error').mockImplementation();
  const draw = jest.fn<ReactElement, []>(() => {
    throw new TypeError('A list was expected');
  });
  render(<AppLoader firstLoad={Promise.resolve({ App: () => draw() })} startedAt={0} />);
  const retry = await screen.findByText('Tekrar Dene');
  reports.mockRestore();

  draw.mockImplementation(() => <Text>İçerik</Text>);
  fireEvent.press(retry);
  expect(screen.getByText('İçerik')).toBeOnTheScreen();
});
