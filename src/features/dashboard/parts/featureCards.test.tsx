import { fireEvent, screen } from '@testing-library/react-native';

import { RecommendedFinancialProducts } from '@/features/reports/parts/RecommendedFinancialProducts';
import * as navigationService from '@/navigation/navigationService';
import { renderScreen } from '@test/renderScreen';

import { CALCULATION_TOOLS } from '../constants/calculationTools';
import { ActionCard } from './ActionCard';
import { CalculationToolsCard } from './CalculationToolsCard';

const navigate = jest.spyOn(navigationService, 'navigate');

it("opens a calculator with the cell's kind chosen", () => {
  const { store } = renderScreen(<CalculationToolsCard {...CALCULATION_TOOLS} />);
  fireEvent.press(screen.getByText('Kredi Hesapla'));

  expect(store.getState().calculationTools.calculationToolType).toBe('KREDI_HESAPLAMA');
  expect(navigate).toHaveBeenLastCalledWith('CreditCalculator');
});

it.each([
  ['homepage.recommendedfinancialproducts.getriskreport', 'RiskReportTutorial'],
  ['', 'FinancialFitTutorial'],
])('leads from the recommendation %p to %s', (key, page) => {
  renderScreen(<RecommendedFinancialProducts product={[{ id: 4, key, title: 'Öneri' }]} />);
  fireEvent.press(screen.getByTestId('test_btn_recommendedFinancialProductsItemButton_4'));
  expect(navigate).toHaveBeenLastCalledWith(page);
});

it("leads from the cheque tile to a person's registration", () => {
  renderScreen(<ActionCard />);
  fireEvent.press(screen.getByText('Çek Kayıt Sistemi'));
  expect(navigate).toHaveBeenLastCalledWith('CheckRegistrationNonLoginSteps', { screenVariant: 'realPerson' });
});
