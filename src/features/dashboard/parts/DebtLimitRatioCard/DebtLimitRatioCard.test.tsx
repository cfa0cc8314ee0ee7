/*
 * Checks the two faces of the debt card: the figures, with their date and progress in several
 * input forms, and the invitation that stands in when no debt is known.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import * as navigation from '@/navigation/navigationService';
import { renderScreen } from '@test/renderScreen';

import { DebtLimitRatioCard } from './DebtLimitRatioCard';

// A time after the date is ignored, and days and months may have one digit. Progress ends up
// between 0 and 100, and a text that is no number counts as 0.
it.each([
  ['05/03/2024', 130, '05/03/24', 100],
  ['05/03/2024 14:20:00', '42', '05/03/24', 42],
  ['5/3/2024', 0, '05/03/24', 0],
  [undefined, -5, '-', 0],
  ['dün', 'yok', '-', 0],
])('shows the date %s and the progress %s', (lastUpdated, progress, date, fill) => {
  renderScreen(<DebtLimitRatioCard totalDebt="5 TL" lastUpdated={lastUpdated} progress={progress} />);
  expect(screen.getByText(`Rapor Tarihi ${date}`)).toBeOnTheScreen();
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now: fill });
});

// A limit alone is not enough to bring up the figures.
it('leads to the commercial risk report while no debt is known', () => {
  const navigate = jest.spyOn(navigation, 'navigate').mockImplementation(() => {});
  renderScreen(<DebtLimitRatioCard totalDebt="" totalLimit="5 TL" />);
  fireEvent.press(screen.getByText('Tüm borç, limit ve ödeme geçmişinizi tek raporda inceleyin.'));
  expect(navigate).toHaveBeenCalledWith('CommercialRiskReportTutorial');
});
