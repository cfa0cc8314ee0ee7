import { useRoute } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { FormProvider, useForm, useFormContext } from 'react-hook-form';

import { i18n } from '@/services/translations/i18n';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { logout, setAuthenticated } from '@/store/authSection';
import { useAppSelector } from '@/store/hooks';
import { setTheme } from '@/store/themeSection';
import { pressBackButton } from '@test/platform/backButton/backButton';
import { renderScreen } from '@test/renderScreen';

import { Text } from '../Text/Text';
import { useTheme } from '../theme/useTheme';
import { CommonBottomSheetModal, type CommonBottomSheetModalProps } from './CommonBottomSheetModal';
import { restingIndex } from './snapPoints';
import { createSheet } from './useSheet';

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const isShown = (text: string) => screen.queryByText(text, { includeHiddenElements: true }) !== null;
const pressBackdrop = () =>
  fireEvent.press(screen.getByTestId('bottomSheet_backdrop', { includeHiddenElements: true }));
const pressBack = () => act(() => void pressBackButton());

function openSheet(props: Partial<CommonBottomSheetModalProps> = {}, { isAuthenticated = false } = {}) {
  const sheet = createSheet();
  const onClose = jest.fn();
  const draw = () => (
    <CommonBottomSheetModal sheet={sheet} testID="sheet" onClose={() => onClose()} {...props}>
      <Text>İçerik</Text>
    </CommonBottomSheetModal>
  );
  const { store, rerender } = renderScreen(draw(), { actions: [setAuthenticated(isAuthenticated)] });
  sheet.open();
  pass(80);
  return { sheet, onClose, store, rerender, redraw: () => rerender(draw()) };
}

beforeEach(() => jest.useFakeTimers());

it('opens 80 ms after it was asked to, unless it is closed before', () => {
  const { sheet } = openSheet();
  act(() => sheet.close());

  sheet.open();
  pass(79);
  expect(isShown('İçerik')).toBe(false);
  act(() => sheet.close());
  pass(100);
  expect(isShown('İçerik')).toBe(false);

  sheet.open();
  pass(80);
  expect(isShown('İçerik')).toBe(true);
});

it.each([
  ['the cross', {}, () => fireEvent.press(screen.getByTestId('sheet_iconButton_close')), false, 1],
  ['the backdrop', {}, pressBackdrop, false, 1],
  ['the back key', {}, pressBack, false, 1],
  ['the backdrop, switched off', { disableBackdropPress: true }, pressBackdrop, true, 0],
  ['the backdrop of an unclosable sheet', { noClosable: true }, pressBackdrop, false, 0],
  ['the back key of an unclosable sheet', { noClosable: true }, pressBack, true, 0],
])('answers %s', (_way, props, press, staysOpen, reports) => {
  const { onClose } = openSheet(props);
  press();
  expect(isShown('İçerik')).toBe(staysOpen);
  expect(onClose).toHaveBeenCalledTimes(reports);
});

it.each([
  [false, false],
  [true, true],
])('at a logout, with disableSessionControl %s, stays open: %s', async (disableSessionControl, staysOpen) => {
  const { store, onClose } = openSheet({ disableSessionControl }, { isAuthenticated: true });
  await act(async () => store.dispatch(logout()));
  expect(isShown('İçerik')).toBe(staysOpen);
  expect(onClose.mock.calls.length === 0).toBe(staysOpen);
});

it('stays open for a guest whose screen is drawn again', () => {
  const { redraw, onClose } = openSheet();
  redraw();
  expect(isShown('İçerik')).toBe(true);
  expect(onClose).not.toHaveBeenCalled();
});

it('goes with its owner', () => {
  const { rerender, onClose } = openSheet();
  rerender(<Text>Başka</Text>);
  expect(isShown('İçerik')).toBe(false);
  expect(onClose).toHaveBeenCalledTimes(1);
});

it('closes a sheet whose content throws, leaves the page within reach, and can open it again', () => {
  const reports = jest.spyOn(console, 'error').mockImplementation();
  const sheet = createSheet();
  const onClose = jest.fn();
  const draw = jest.fn<ReactElement, []>(() => {
    throw new TypeError('A list was expected');
  });
  const Content = () => draw();
  renderScreen(
    <>
      <Text>Sayfa</Text>
      <CommonBottomSheetModal sheet={sheet} onClose={onClose}>
        <Content />
      </CommonBottomSheetModal>
    </>,
  );
  sheet.open();
  pass(80);
  reports.mockRestore();
  expect(screen.getByText('Sayfa')).toBeOnTheScreen();
  expect(onClose).toHaveBeenCalledTimes(1);

  draw.mockImplementation(() => <Text>İçerik</Text>);
  sheet.open();
  pass(80);
  expect(isShown('İçerik')).toBe(true);
});

it('stacks, closes the top one first, and clears the others for isDismissAll', () => {
  const sheets = {
    a: createSheet(),
    b: createSheet(),
    c: createSheet(),
  };
  renderScreen(
    <>
      {Object.entries(sheets).map(([name, sheet]) => (
        <CommonBottomSheetModal key={name} sheet={sheet} isDismissAll={name === 'c'}>
          <Text>{name}</Text>
        </CommonBottomSheetModal>
      ))}
    </>,
  );
  const open = (name: keyof typeof sheets) => {
    act(() => sheets[name].open());
    pass(80);
  };
  const shown = () => Object.keys(sheets).filter(isShown);

  open('b');
  open('a');
  expect(shown()).toEqual(['a', 'b']);
  pressBack();
  expect(shown()).toEqual(['b']);
  open('a');
  open('c');
  expect(shown()).toEqual(['c']);
});

it("gives its content the owner's route and form", () => {
  const sheet = createSheet();
  const Content = () => <Text>{`${useRoute().name} ${useFormContext().getValues('city')}`}</Text>;
  const Owner = () => (
    <FormProvider {...useForm({ defaultValues: { city: 'Kilis' } })}>
      <CommonBottomSheetModal sheet={sheet}>
        <Content />
      </CommonBottomSheetModal>
    </FormProvider>
  );
  renderScreen(<Owner />, { route: 'Profile' });
  sheet.open();
  pass(80);
  expect(isShown('Profile Kilis')).toBe(true);
});

it('follows the store, the theme and the language while it is open', () => {
  const sheet = createSheet();
  function Content() {
    const mode = useAppSelector(state => state.theme.mode);
    return <Text>{`${mode} ${useTheme().theme.colors.background} ${useAppTranslation().t('common.search')}`}</Text>;
  }
  const { store } = renderScreen(
    <CommonBottomSheetModal sheet={sheet}>
      <Content />
    </CommonBottomSheetModal>,
  );
  sheet.open();
  pass(80);
  expect(isShown('light #FFFFFF Ara')).toBe(true);

  act(() => {
    store.dispatch(setTheme({ mode: 'dark' }));
    i18n.changeLanguage('en');
  });
  expect(isShown('dark #000000 Search')).toBe(true);
});

it.each([
  ['a short pull', { height: 340, speed: 0 }, 0],
  ['a long pull', { height: 200, speed: 0 }, -1],
  ['a flick', { height: 360, speed: 1.5 }, -1],
  ['a long pull that may not close', { height: 100, speed: 2, canClose: false }, 0],
  ['a push upwards', { height: 460, speed: -0.6 }, 1],
])('comes to rest after %s', (_gesture, release, index) => {
  expect(restingIndex({ heights: [400, 600], canClose: true, ...release })).toBe(index);
});
