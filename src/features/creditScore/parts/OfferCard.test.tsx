/*
 * Tests how OfferCard breaks up a text of features and marks itself as chosen.
 */
import { screen } from '@testing-library/react-native';

import { renderScreen } from '@test/renderScreen';

import { OfferCard } from './OfferCard';

// The comma and the line break after 'Uyarılar' leave an empty piece between them, which must not
// become a line.
it('splits one text of features into its lines', () => {
  renderScreen(<OfferCard selected features={'3 rapor, Uyarılar,\n Destek '} />);

  const lines = screen.getAllByTestId('test_text_featureText');
  expect(lines.map(line => line.props.children)).toEqual(['3 rapor', 'Uyarılar', 'Destek']);
  expect(screen.getByRole('radio')).toBeChecked();
});
