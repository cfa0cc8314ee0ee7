/*
 * Presses cards that lead to other screens and checks which target the navigation service
 * receives.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { RecommendedFinancialProducts } from '@/features/reports/parts/RecommendedFinancialProducts';
import * as navigationService from '@/navigation/navigationService';
import { renderScreen } from '@test/renderScreen';

import { ActionCard } from './ActionCard';

/**
 * The spy records calls and still runs the real navigate. The cases share it, so they look at the
 * last call instead of a count.
 */
const navigate = jest.spyOn(navigationService, 'navigate');

// The product's id, 4, ends the test id of its button.
it.each([
  ['homepage.recommendedfinancialproducts.getriskreport', 'RiskReportTutorial'],
  ['', 'FinancialFitTutorial'],
])('leads from the recommendation %p to %s', (key, page) => {
  renderScreen(<RecommendedFinancialProducts product={[{ id: 4, key, title: 'Öneri' }]} />);
  fireEvent.press(screen.getByTestId('test_btn_recommendedFinancialProductsItemButton_4'));
  expect(navigate).toHaveBeenLastCalledWith(page);
});

// The variant has to travel with the screen name, since it tells the steps whom they register.
it("leads from the cheque tile to a person's registration", () => {
  renderScreen(<ActionCard />);
  fireEvent.press(screen.getByText('Çek Kayıt Sistemi'));
  expect(navigate).toHaveBeenLastCalledWith('CheckRegistrationNonLoginSteps', { screenVariant: 'realPerson' });
});
