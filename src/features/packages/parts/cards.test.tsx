/*
 * Renders the package card and the group card with small sets of props and checks the texts,
 * identifiers, labels and presses that come out. The table cases compare the full list of shown
 * texts in order, so an extra, missing or moved text fails them as much as a wrong one.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { setAuthenticated } from '@/store/authSection';
import { renderScreen } from '@test/renderScreen';

import { PackageCard } from './PackageCard/PackageCard';
import { PackageGroupCard } from './PackageGroupCard/PackageGroupCard';

/**
 * A product measured in time: 30 with a daily period is shown as 30 "Gün". The gifts below are
 * counted in pieces and shown with "adet".
 */
const paid = { urunId: 15, urunGosterimAdi: 'Uyarı', urunAdetSure: 30, urunTipi: 'SURE', urunSurePeriyod: 'GUNLUK' };
const gift = (urunGosterimAdi: string, urunAdetSure: number) => ({
  urunId: 3,
  urunGosterimAdi,
  urunAdetSure,
  urunTipi: 'ADET',
  ucretsiz: true,
});

/**
 * Takes the raw children of every non-empty text, in the order of the tree. Blanks are not trimmed
 * or merged, which is why expected texts such as 'Uyarı ' end with one.
 */
const shownTexts = () => screen.getAllByText(/./).map(text => text.props.children);

describe('the card of a package', () => {
  it.each([
    [
      'a group by its lowest price',
      { packageCount: 3, cheapestPrice: '1.000 TL', productList: [paid] },
      ['3 farklı paket seçeneği', '1.000 TL', 'Başlangıç Fiyatı'],
    ],
    [
      'a person the first gift',
      { cheapestPrice: '1.000 TL', cheapestPackageProducts: [paid, gift('Risk', 1), gift('Çek', 3)] },
      ['Uyarı ', '30  Gün', 'Risk ', '1 Adet  Hediye 🎁', '1.500 TL'],
    ],
    ['no gift of the plain product list', { productList: [gift('Risk', 1)] }, ['1.500 TL']],
    [
      'a company its one gift',
      { paketGosterimYeri: 'Y' as const, cheapestPackageProducts: [gift('Risk', 2)] },
      ['İşletmeniz için ', '2 adet', 'Risk Ücretsiz', '1.500 TL'],
    ],
    [
      'a company all its gifts',
      { paketGosterimYeri: 'Y' as const, cheapestPackageProducts: [gift('Risk', 1), gift('Çek', 3)] },
      ['İşletmeniz için ', '1 adet Risk, 3 adet Çek Hediye 🎁', '1.500 TL'],
    ],
    [
      'the badges in their order',
      {
        populerGosterim: true,
        avantajliGosterim: true,
        indirimOrani: '20',
        paketsizKullanimFiyati: '1.875 TL',
        indirimliGosterim: true,
        indirimTutari: '50',
      },
      ['50TL  Hediye 🎁', '%20 avantajlı', '1.875 TL', 'Popüler', '1.500 TL'],
    ],
  ])('shows %s', (_, props, texts) => {
    // The case's props are spread last and would win over the title and price given here.
    renderScreen(<PackageCard title="Çek Paketi" price="1.500 TL" {...props} />);

    expect(shownTexts()).toEqual(['Çek Paketi', ...texts]);
    // The identifier carries the title without its blank and with a plain C for Ç.
    expect(screen.getByTestId('test_text_price_CekPaketi_price')).toBeOnTheScreen();
  });
});

it('tells a screen reader which of two prices holds', () => {
  // Both prices are bare amounts on the screen, so the spoken label is what tells them apart.
  renderScreen(<PackageCard price="1.500 TL" avantajliGosterim paketsizKullanimFiyati="1.875 TL" />);
  expect(screen.getByLabelText('Paketsiz fiyat: 1.875 TL')).toHaveTextContent('1.875 TL');
  expect(screen.getByLabelText('Paket fiyatı: 1.500 TL')).toHaveTextContent('1.500 TL');
});

describe('the card of a package within a group', () => {
  it.each([
    [1, 'Risk ve Çek 1 adet  Hediye 🎁'],
    [2, 'Risk 1 adet, Çek 2 adet  Hediye 🎁'],
  ])('names its gifts (%#)', (count, line) => {
    // The paid product sits between the two gifts on purpose: it keeps its own line while the
    // gifts are gathered into one. Equal counts are said once for both (1 and 1), unequal ones per
    // gift (1 and 2).
    renderScreen(<PackageGroupCard description="12 Aylık" productList={[gift('Risk', 1), paid, gift('Çek', count)]} />);

    expect(shownTexts()).toEqual(['12 Aylık', 'Uyarı', '30 Gün', line]);
  });

  it.each([true, false])('has a mark and takes a press for a member only (%s)', isMember => {
    const onPress = jest.fn();
    // The login state in the store and the `disabled` prop change together here, so the test does
    // not tell which of them removes the mark.
    renderScreen(<PackageGroupCard title="Ticari Paket 12" disabled={!isMember} onPress={onPress} />, {
      actions: [setAuthenticated(isMember)],
    });

    fireEvent.press(screen.getByTestId('test_btn_packageGroupCard_TicariPaket12_price'));

    // Number(true) is 1 and Number(false) is 0, so one line covers both cases.
    expect(onPress).toHaveBeenCalledTimes(Number(isMember));
    expect(screen.queryAllByTestId(/_radio_/)).toHaveLength(Number(isMember));
  });
});
