/*
 * Tests that CreditScoreExplanation switches from the content's ranges to the store's zones and
 * keeps them after a logout.
 */
import { act, screen } from '@testing-library/react-native';

import { logout } from '@/store/authSection';
import { renderScreen } from '@test/renderScreen';

import { setCreditScoreState } from '../creditScoreSection';
import { FIXED_SCORE_BANDS, zonesFromRanges } from '../scoreZones';
import { CreditScoreExplanation } from './CreditScoreExplanation';

it("shows the content's ranges until the server sends its own, which outlast the session", () => {
  const { store } = renderScreen(<CreditScoreExplanation />);
  expect(screen.getByText('Kritik Bölge (1 - 969)')).toBeOnTheScreen();

  // with copies the bands, so the shared constant stays untouched. Slot 2 is emptied in the
  // dispatch below, which checks that a hole is skipped: 'Dengeli' must not be drawn.
  const zones = zonesFromRanges(FIXED_SCORE_BANDS.with(0, { min: 1, max: 999 }));
  act(() => void store.dispatch(setCreditScoreState({ ...zones, 2: undefined })));
  act(() => void store.dispatch(logout()));

  expect(screen.getByText('Kritik Bölge (1 - 999)')).toBeOnTheScreen();
  expect(screen.getByText('Prestijli Bölge (1720 - 1900)')).toBeOnTheScreen();
  expect(screen.queryByText(/Dengeli/)).toBeNull();
});
