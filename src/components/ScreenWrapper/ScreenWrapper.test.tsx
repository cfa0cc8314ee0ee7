/*
 * Checks the wrapper around a screen's content: which title its header shows, how much top padding
 * the body gets, and where the back arrow leads. The padding is read both from the wrapper's
 * context and from the body's style, which have to agree.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { navigate } from '@/navigation/navigationService';
import { move, openRoutes, renderNavigator } from '@test/renderNavigator';
import { renderScreen } from '@test/renderScreen';

import { Text } from '../Text/Text';
import { ScreenWrapper } from './ScreenWrapper';
import { useScreenWrapperContext } from './ScreenWrapperContext';

/**
 * The test renderer does no native layout, so the title's height is reported by hand.
 */
const layOutTitle = (height: number) =>
  fireEvent(screen.getByRole('heading'), 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 200, height } } });

// An absent title and an unset one differ: `{ showBackButton: false }` keeps the table's title,
// while `{ title: undefined }` removes it.
it.each([
  ["the table's title", 'CalculationTools', undefined, 'Hesaplama Araçları'],
  [
    "the table's title beside other header settings",
    'CalculationTools',
    { showBackButton: false },
    'Hesaplama Araçları',
  ],
  ["the screen's own title, untranslated", 'CalculationTools', { title: 'common.search' }, 'common.search'],
  ['no title when the screen unsets it', 'CalculationTools', { title: undefined }, undefined],
  ['no title on a screen without a header', 'Login', undefined, undefined],
] as const)('shows %s', (_case, screenName, headerProps, title) => {
  renderScreen(
    <ScreenWrapper screenName={screenName} headerProps={headerProps}>
      <Text>Gövde</Text>
    </ScreenWrapper>,
  );
  // Without a heading the query gives null and the chain ends in undefined, which is what the rows
  // without a title expect.
  expect(screen.queryByRole('heading')?.props.children).toBe(title);
});

it('makes room for the title at its tallest', () => {
  // Reads the padding as a child of the wrapper would, through the context.
  const Padding = () => <Text testID="padding">{String(useScreenWrapperContext().paddingTop)}</Text>;
  renderScreen(
    <ScreenWrapper screenName="CalculationTools" testID="body">
      <Padding />
    </ScreenWrapper>,
  );
  expect(screen.getByTestId('body')).toHaveStyle({ paddingTop: 35 });

  // The title grows to 60 and shrinks back to 30, yet the padding must stay above 60: it follows
  // the tallest height seen, so the body does not jump when the title shrinks.
  layOutTitle(0);
  layOutTitle(30);
  layOutTitle(60);
  layOutTitle(30);
  const paddingTop = Number(screen.getByTestId('padding').props.children);
  expect(paddingTop).toBeGreaterThan(60);
  expect(screen.getByTestId('body')).toHaveStyle({ paddingTop });
});

// A function as child receives the padding and applies it itself. If the body were padded too, the
// space would count twice.
it('leaves the padding to a screen that draws its own list', () => {
  renderScreen(
    <ScreenWrapper screenName="CalculationTools" testID="body">
      {({ paddingTop }) => <Text>{`Boşluk ${paddingTop}`}</Text>}
    </ScreenWrapper>,
  );
  expect(screen.getByText('Boşluk 35')).toBeOnTheScreen();
  expect(screen.getByTestId('body')).not.toHaveStyle({ paddingTop: 35 });
});

it("goes back by the header's arrow, which bears the screen's name", async () => {
  await renderNavigator();
  await move(() => navigate('CalculationTools'));
  // The id begins with the route's name in snake case: `CalculationTools` becomes
  // `calculation_tools`.
  await move(() => fireEvent.press(screen.getByTestId('calculation_tools_btn_back')));
  // Only the tabs remain, so the arrow removed the screen instead of opening another over it.
  expect(openRoutes()).toEqual(['BottomNavigation']);
});
