import { act, fireEvent, screen } from '@testing-library/react-native';

import { setLoading } from '@/store/authSection';
import { renderScreen } from '@test/renderScreen';

import { Loading } from './Loading';

it('takes touches at once, shows after 300 ms, and stays until the last request is over', () => {
  jest.useFakeTimers();
  const { store } = renderScreen(<Loading />, { actions: [setLoading(true), setLoading(true)] });
  const finishOne = () => act(() => void store.dispatch(setLoading(false)));

  act(() => jest.advanceTimersByTime(299));
  screen.getByTestId('loading-overlay');
  expect(screen.queryByRole('progressbar')).toBeNull();

  act(() => jest.advanceTimersByTime(1));
  finishOne();
  screen.getByRole('progressbar');

  finishOne();
  expect(screen.queryByTestId('loading-overlay')).toBeNull();
});

it('can be lifted by whoever has waited ten seconds', () => {
  jest.useFakeTimers();
  renderScreen(<Loading />, { actions: [setLoading(true)] });
  act(() => jest.advanceTimersByTime(9_999));
  expect(screen.queryByRole('button')).toBeNull();

  act(() => jest.advanceTimersByTime(1));
  fireEvent.press(screen.getByText('Beklemeden Devam Et'));
  expect(screen.queryByTestId('loading-overlay')).toBeNull();
});
