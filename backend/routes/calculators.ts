/*
 * Answers two requests of the calculators: one for the choices and limits of a form, one for the
 * result. The first looks up ITEMS by the calculation type, the second goes through calculate to
 * the function for that type. Both read the same constants and the same rentMonths, so the month
 * keys and the rate on offer are those used in the sum. A refusal is spread over accepted and so
 * replaces the fields the two have in common.
 */
import dayjs from 'dayjs';

import type * as Wire from '@/features/calculationTools/calculationTypes';
import { CALCULATOR_TYPES } from '@/features/calculationTools/calculatorTypes';
import { Endpoints } from '@/services/endpoints';
import { formatExactLiras as lira } from '@/services/format';

import type { Api } from '../api';
import { accepted, refused } from '../envelope';

const { RENT_INCREASE, CREDIT_CALCULATE, KMH, CREDIT_CARD_MIN_PAYMENT } = CALCULATOR_TYPES;

/** Two levies of 15 % each lie on interest. */
const TAX_ON_INTEREST = 0.3;
/**
 * A share of the loan amount: 100,000 costs 500.
 */
const ALLOCATION_FEE = 0.005;
/**
 * Both rates are percentages per month. The surcharge comes on top of the monthly rate, and only
 * for the days after the 90th.
 */
const OVERDRAFT = { monthlyRate: 4.25, lateSurcharge: 0.3, lateAfterDays: 90 };
const SMALL_CARD_LIMIT = 50_000;

/**
 * Writes a rate the Turkish way, with the sign in front and a decimal comma: 28.4 becomes %28,40.
 */
const percent = (rate: number) => `%${rate.toFixed(2).replace('.', ',')}`;
const toKurus = (amount: number) => Math.round(100 * amount) / 100;

const invalid = (hataEkAciklama: string) => ({
  ...refused('V100', 'Eksik veya hatalı bilgi', 'Missing or incorrect information'),
  hataEkAciklama,
});

/** The last twelve months, newest first, each with a made-up average of inflation. */
const rentMonths = () =>
  Array.from({ length: 12 }, (_, monthsAgo) => {
    // Going back from a day such as the 31st, dayjs stops at the end of a shorter month, so no
    // month is skipped or doubled.
    const name = dayjs()
      .subtract(monthsAgo, 'month')
      .toDate()
      .toLocaleDateString('tr-TR', { month: 'long', year: 'numeric' });
    // The key is made from the name, and rentIncrease finds the month again by building the same
    // list. A key is therefore good only while its month is among the twelve. The rate runs from
    // 28.4 for this month to 35.55 for eleven months ago.
    return { key: name.toUpperCase().replace(' ', '_'), name, rate: 28.4 + 0.65 * monthsAgo };
  });

/**
 * Has the shape of terms below, but with one range that holds without a condition.
 */
const limit = (hesaplamaAnahtar: string, minDeger: number, maxDeger: number) => ({
  hesaplamaAnahtar,
  items: [{ minDeger, maxDeger }],
});

/** Each band as its last amount and its longest term; it begins where the one before has ended. */
const terms = (hesaplamaAnahtar: string, bands: [lastAmount: number, months: number][]) => ({
  hesaplamaAnahtar,
  items: bands.map(([bitisKosulu, maxDeger], index) => ({
    baslangicKosulu: (bands[index - 1]?.[0] ?? -1) + 1,
    bitisKosulu,
    minDeger: 3,
    maxDeger,
  })),
});

// prettier-ignore
const ITEMS: Partial<Record<string, () => Wire.CalculationItemsResponse>> = {
  // The entries are functions, so the months are worked out at the time of the request and not
  // once when the server starts.
  [RENT_INCREASE]: () => ({
    bilesenListesi: [
      { anahtar: 'AY', degerListesi: rentMonths().map(({ key, name }) => ({ hesaplamaKodu: key, hesaplamaAdi: name })) },
      { anahtar: 'KIRA_ARTIS_TURU', degerListesi: [
        { hesaplamaKodu: 'TUFE', hesaplamaAdi: 'TÜFE', hesaplamaAdiDeger: '(12 aylık ortalama)' },
        { hesaplamaKodu: 'OZEL_ORAN', hesaplamaAdi: 'Özel Oran' },
      ] },
    ],
  }),
  // The longest term falls as the amount rises. For IHTIYAC, 0 to 125,000 allows 36 months,
  // 125,001 to 250,000 allows 24, and larger amounts 12.
  [CREDIT_CALCULATE]: () => ({
    kosulListesi: [
      { anahtar: 'KREDI_LIMIT', degerListesi: [
        limit('IHTIYAC', 1000, 1_000_000), limit('KONUT', 50_000, 9_999_999), limit('TASIT', 10_000, 2_000_000),
      ] },
      { anahtar: 'VADE_SAYISI', degerListesi: [
        terms('IHTIYAC', [[125_000, 36], [250_000, 24], [9_999_999, 12]]),
        terms('KONUT', [[9_999_999, 120]]),
        terms('TASIT', [[400_000, 48], [800_000, 36], [1_200_000, 24], [9_999_999, 12]]),
      ] },
    ],
  }),
  [KMH]: () => ({
    bilesenListesi: [
      { anahtar: 'AYLIK_FAIZ', degerListesi: [
        { hesaplamaKodu: 'AKDI_FAIZ', hesaplamaAdi: 'Akdi faiz', hesaplamaAdiDeger: percent(OVERDRAFT.monthlyRate) },
      ] },
    ],
    kosulListesi: [{ anahtar: 'LIMIT', degerListesi: [limit('KMH_TUTAR', 100, 500_000), limit('KMH_GUN', 1, 360)] }],
  }),
  [CREDIT_CARD_MIN_PAYMENT]: () => ({
    kosulListesi: [
      { anahtar: 'KREDI_KARTI', degerListesi: [limit('TOPLAM_LIMIT', 1000, 5_000_000), limit('DONEM_BORC', 1, 5_000_000)] },
    ],
  }),
};

function rentIncrease({
  kiraArtisTipiHesaplamaKodu: type,
  ayHesaplamaKodu,
  mevcutKiraTutari,
  ozelOran,
}: Wire.RentFigures) {
  // OZEL_ORAN takes the rate from the request; other types look up the average of the chosen
  // month.
  const rate = type === 'OZEL_ORAN' ? ozelOran : rentMonths().find(({ key }) => key === ayHesaplamaKodu)?.rate;
  if (!rate) return invalid('Seçtiğiniz ay için bir artış oranı bulunamadı.');
  // The increase is rounded before it is added, so the new rent is exactly the old rent plus the
  // increase shown: 10,000 at 28.4 % gives 2,840 and 12,840.
  const increase = toKurus((mevcutKiraTutari * rate) / 100);
  return {
    yeniKiraTutari: lira(mevcutKiraTutari + increase),
    kiraArtisOrani: percent(rate),
    kiraArtisTutari: lira(increase),
  };
}

/** Equal instalments. */
function loan({ krediTutari, vadeSayisi, aylikFaizOrani, ekVergilerHesaplansin }: Wire.LoanFigures) {
  // Written as a negated comparison so that NaN and a missing value are refused too. A rate of 0
  // would make the instalment formula divide 0 by 0.
  if (!(aylikFaizOrani > 0)) return invalid('Aylık faiz oranı sıfırdan büyük olmalıdır.');
  if (!(vadeSayisi > 0)) return invalid('Vade en az bir ay olmalıdır.');
  // From a percentage to a fraction, raised by the taxes if asked for: 3 % becomes 0.03, or 0.039
  // with them.
  const rate = (aylikFaizOrani / 100) * (ekVergilerHesaplansin ? 1 + TAX_ON_INTEREST : 1);
  // The annuity formula: 12,000 over 12 months at 1 % without taxes gives 1,066.19 a month. The
  // total below multiplies this rounded instalment, so it is what the payments add up to:
  // 12,794.28.
  const instalment = toKurus((krediTutari * rate) / (1 - (1 + rate) ** -vadeSayisi));
  return {
    krediTutari: lira(krediTutari),
    vadeSayisi: `${vadeSayisi} Ay`,
    aylikTaksit: lira(instalment),
    toplamOdeme: lira(instalment * vadeSayisi),
    krediTahsisUcreti: lira(krediTutari * ALLOCATION_FEE),
  };
}

function overdraft({ kmhTutari, kullanilanToplamGunSayisi: days }: Wire.OverdraftFigures) {
  // Simple interest by the day. The divisor 3000 turns the percentage into a fraction (100) and
  // the monthly rate into a daily one (30 days): 10,000 at 4.25 for 30 days costs 425.
  const interestOver = (count: number, monthlyRate: number) => toKurus((kmhTutari * monthlyRate * count) / 3000);
  const interest = interestOver(days, OVERDRAFT.monthlyRate);
  // With 10,000 over 100 days, ten days are late and cost 10.00 on top of 1,416.67 of interest.
  // Tax on both is 428.00, which makes 11,854.67 to pay. Up to 90 days this is 0, and the reply
  // then carries the number 0 and not a formatted amount.
  const lateInterest = interestOver(Math.max(0, days - OVERDRAFT.lateAfterDays), OVERDRAFT.lateSurcharge);
  const tax = toKurus((interest + lateInterest) * TAX_ON_INTEREST);
  return {
    odenecekFaiz: lira(interest),
    odenecekVergi: lira(tax),
    odeme: lira(kmhTutari + interest + lateInterest + tax),
    odenecekGecikmeFaizi: lateInterest && lira(lateInterest),
  };
}

/**
 * A debt of 10,000 asks for 2,000 at a limit of 50,000, and for 4,000 at a higher one. The second
 * figure is a percentage of the limit and not an amount: 10,000 owed out of 50,000 leaves 80. It
 * turns negative when the debt exceeds the limit.
 */
const minimumPayment = ({ toplamLimit, donemBorcu }: Wire.CardFigures) => ({
  asgariOdemeTutari: lira(donemBorcu * (toplamLimit <= SMALL_CARD_LIMIT ? 0.2 : 0.4)),
  kullanilabilirLimit: toKurus((100 * (toplamLimit - donemBorcu)) / toplamLimit),
});

/**
 * The request type decides the shape of deger, so the comparisons also narrow its type. What
 * matches none of the first three is treated as a card payment.
 */
function calculate({ islemTipi, deger }: Wire.CalculationRequest): Wire.CalculationResponse {
  if (islemTipi === RENT_INCREASE) return rentIncrease(deger);
  if (islemTipi === CREDIT_CALCULATE) return loan(deger);
  if (islemTipi === KMH) return overdraft(deger);
  return minimumPayment(deger);
}

export function calculatorRoutes(api: Api) {
  api.open<Wire.CalculationItemsRequest, Wire.CalculationItemsResponse>(
    Endpoints.CalculationTool.FetchItems,
    ({ body }) => ({
      ...accepted,
      ...(ITEMS[body.hesaplamaTipi]?.() ?? invalid('Hesaplama tipi tanınmadı.')),
    }),
  );

  api.open<Wire.CalculationRequest, Wire.CalculationResponse>(Endpoints.CalculationTool.Calculate, ({ body }) => ({
    ...accepted,
    ...calculate(body),
  }));
}
