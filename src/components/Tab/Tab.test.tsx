/*
 * Checks the tab bar from the user's side: which presses reach the caller, and how the tooltip
 * with a tab's full title comes and goes.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@test/renderScreen';

import { Tab } from './Tab';

/**
 * The first title is plain text, the second a content key that shows as "Ara".
 */
const TABS = [
  { key: 'first', title: 'Bireysel', testKey: 'individual' },
  { key: 'second', title: 'common.search', testKey: 'search' },
];

it('reports a press on another tab only', () => {
  const onChangeTab = jest.fn();
  renderScreen(<Tab tabs={TABS} activeTab={0} onChangeTab={onChangeTab} uniqueId="kind" />);
  fireEvent.press(screen.getByTestId(/_btn_tab_kind_tabButton_individual$/));
  fireEvent.press(screen.getByText('Ara'));
  // Tab 0 is already active, so its press leaves no call; only index 1 is reported.
  expect(onChangeTab.mock.calls).toEqual([[1]]);
});

it('shows the translated title on a long press, until a tap', () => {
  renderScreen(<Tab tabs={TABS} activeTab={0} onChangeTab={jest.fn()} />);
  fireEvent(screen.getByText('Ara'), 'longPress');
  expect(screen.getByTestId('tooltip-text')).toHaveTextContent('Ara');
  fireEvent.press(screen.getByTestId('tooltip-overlay'));
  expect(screen.queryByTestId('tooltip-text')).toBeNull();
});
