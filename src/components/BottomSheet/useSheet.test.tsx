import { NavigationContext } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { createRef, use, useImperativeHandle, type ContextType } from 'react';
import { Animated } from 'react-native';

import { logout } from '@/store/authSection';
import { pressBackButton } from '@test/platform/backButton/backButton';
import { renderScreen } from '@test/renderScreen';

import { NoticeSheet } from '../NoticeSheet/NoticeSheet';
import { Text } from '../Text/Text';
import * as motion from '../theme/animateTo';
import { useSheet, type Sheet } from './useSheet';

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const isShown = (text: string) => screen.queryByText(text, { includeHiddenElements: true }) !== null;

function openSheet() {
  const held = createRef<{ sheet: Sheet<string>; navigation: ContextType<typeof NavigationContext> }>();
  function Owner() {
    const sheet = useSheet<string>();
    const navigation = use(NavigationContext);
    useImperativeHandle(held, () => ({ sheet, navigation }));
    return <NoticeSheet sheet={sheet} title={sheet.subject} onClose={onClose} />;
  }
  const onClose = jest.fn();
  const { store, rerender } = renderScreen(<Owner />);
  const { sheet, navigation } = held.current!;
  act(() => sheet.open('Çek 17'));
  pass(80);
  return { sheet, navigation, store, rerender, step: jest.fn(), onClose };
}

beforeEach(() => {
  jest.useFakeTimers();
  // Tests ask for no motion, and then no sheet is ever on its way out.
  jest
    .spyOn(motion, 'animateTo')
    .mockImplementation((value, toValue, duration) =>
      Animated.timing(value, { toValue, duration, useNativeDriver: false }),
    );
});

it('keeps its subject on the way out, and goes on once it has left', () => {
  const { sheet, step } = openSheet();
  act(() => sheet.closeThen(step));
  pass(100);
  expect([isShown('Çek 17'), step.mock.calls.length]).toEqual([true, 0]);
  pass(200);
  expect([isShown('Çek 17'), step.mock.calls.length]).toEqual([false, 1]);

  act(() => sheet.closeThen(step));
  expect(step).toHaveBeenCalledTimes(2);
});

it('tells its owner that it was closed, though it is opened again on its way out', () => {
  const { sheet, onClose } = openSheet();
  act(sheet.close);
  pass(100);
  expect(onClose).toHaveBeenCalledTimes(1);

  act(() => sheet.open('Çek 18'));
  pass(80);
  expect([isShown('Çek 17'), isShown('Çek 18')]).toEqual([false, true]);
  expect(onClose).toHaveBeenCalledTimes(1);
});

it('goes nowhere after a check during which the member has closed it', () => {
  const { sheet, step } = openSheet();
  act(() => void pressBackButton());
  act(() => sheet.closeThen(step));
  pass(500);
  expect(step).not.toHaveBeenCalled();

  act(() => sheet.open('Çek 17'));
  pass(80);
  act(() => sheet.closeThen(step));
  pass(500);
  expect(step).toHaveBeenCalledTimes(1);
});

it('opens no payment step for a member whose session ended during the check before it', async () => {
  const { sheet, store, step } = openSheet();
  await act(async () => store.dispatch(logout()));
  act(() => sheet.closeThen(step));
  pass(500);
  expect(step).not.toHaveBeenCalled();
});

it.each<[string, (opened: ReturnType<typeof openSheet>) => unknown]>([
  ['its owner goes', ({ rerender }) => rerender(<Text>Başka</Text>)],
  ['another page covers its own', ({ navigation }) => jest.spyOn(navigation!, 'isFocused').mockReturnValue(false)],
  ['it is opened again', ({ sheet }) => sheet.open('Çek 18')],
])('does not go on when %s first', async (_event, happen) => {
  const opened = openSheet();
  act(() => opened.sheet.closeThen(opened.step));
  await act(async () => happen(opened));
  pass(500);
  act(opened.sheet.close);
  pass(500);
  expect(opened.step).not.toHaveBeenCalled();
});
