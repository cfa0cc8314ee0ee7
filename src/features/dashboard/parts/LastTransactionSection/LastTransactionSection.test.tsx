/*
 * Renders the section with ready reads, first with an empty list and then, by a rerender of the
 * same tree, with one movement. The empty notice and the link to all movements must change places
 * between the two.
 */
import { screen } from '@testing-library/react-native';

import { aReadyRead } from '@test/aReadyRead';
import { renderScreen } from '@test/renderScreen';

import { getIconImage } from './getIconImage';
import { LastTransactionSection } from './LastTransactionSection';

it('links to all movements only when there are some', () => {
  const { rerender } = renderScreen(<LastTransactionSection read={aReadyRead({ all: [] })} />);
  expect(screen.getByText('Finansal hareketiniz bulunmamaktadır.')).toBeOnTheScreen();
  expect(screen.queryByText('Tümünü Gör')).toBeNull();

  // One movement is enough to turn the section from empty to filled.
  const all = [{ description: 'Kart açıldı', date: '5 Mart 2026 - 14:20', type: '' }];
  rerender(<LastTransactionSection read={aReadyRead({ all })} />);
  expect(screen.getByText('5 Mart 2026 - 14:20')).toBeOnTheScreen();
  expect(screen.getByText('Tümünü Gör')).toBeOnTheScreen();
  expect(screen.queryByText('Finansal hareketiniz bulunmamaktadır.')).toBeNull();
});

// EK_KART_BORC gives 'other' although it ends like the debt code above it, because codes are
// matched whole.
it.each([
  ['KREDI_KARTI_GECIKME', 'alarm'],
  ['TICARI_KREDI_BORC', 'totalDept'],
  ['EK_KART_BORC', 'other'],
  ['', 'other'],
])('gives the movement %p the icon %p', (code, icon) => expect(getIconImage(code)).toBe(icon));
