import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { setAuthenticated } from '@/store/authSection';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { App } from './App';
import { RootApp } from './RootApp';

jest.mock('./RootApp', () => ({ RootApp: jest.fn() }));

function BreaksForMembers() {
  const dispatch = useAppDispatch();
  if (useAppSelector(state => state.auth.isAuthenticated)) throw new TypeError('A list was expected');
  return <Text onPress={() => dispatch(setAuthenticated(true))}>Giriş Yap</Text>;
}

it('ends the session and offers a new start when something outside every screen throws', async () => {
  const reports = jest.spyOn(console, 'error').mockImplementation();
  jest.mocked(RootApp).mockImplementation(BreaksForMembers);
  render(<App startedAt={0} />);
  fireEvent.press(screen.getByText('Giriş Yap'));
  const retry = await screen.findByText('Tekrar Dene');
  reports.mockRestore();

  fireEvent.press(retry);
  expect(screen.getByText('Giriş Yap')).toBeOnTheScreen();
});
