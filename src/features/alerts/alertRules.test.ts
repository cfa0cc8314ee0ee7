/*
 * Checks the steps between the server's alert data and the screens without rendering anything.
 * Stored rules are turned into form values, compared with edits and turned back into rules for a
 * save; the score schema, the findings and the package reminder are checked beside them. Times and
 * dates are fixed inputs, so no case depends on the day it runs.
 */
import { PACKAGE_DATE_PATTERN } from '@/features/packages/packageDates';
import { dayjs } from '@/services/calendar';
import { anOwnedPackage } from '@backend/world/packages';

import { readAlertFindings } from './alertFindings';
import { packageReminderOf } from './AlertService/packageReminder';
import type { AlertRules } from './alertTypes';
import {
  constructDefinitionDetails,
  formValuesOf,
  isChanged,
  type FinancialAlertFormValues,
} from './CreateFinancialAlert/alertRules';
import { createFinancialAlertFormSchema, scoreTextOf } from './CreateFinancialAlert/createFinancialAlertForm';

describe('the rules', () => {
  // The thresholds come as a number, a decimal string and null, which the declared type does not
  // allow, hence the cast. The three rules without a key show what the form falls back to.
  const stored = {
    BORC: { uyariDetayId: 7, durum: '1', girisTarihi: '2020-01-01', kriterDegeri: 1500, uyariTurId: 3, kanal: 'WEB' },
    LIMIT: { uyariDetayId: 8, kriterDegeri: '50000.0', uyariTurId: 4 },
    GECIKME: { uyariDetayId: 9, kriterDegeri: null, uyariTurId: 10 },
  } as unknown as AlertRules;
  const untouched = formValuesOf(stored);

  it('fill the form in whatever shape the server has stored them', () => {
    expect(untouched).toEqual({
      totalDebt: { val: '1.500 TL', range: '3' },
      totalLimit: { val: '50.000 TL', range: '4' },
      creditScore: { val: '', range: '7' },
      latency: true,
      newProduct: false,
      newApplication: false,
    });
  });

  // Each edit replaces whole fields of the untouched form. Another range on an empty score changes
  // nothing, since no rule comes of it, while range 1 in place of 3 on a filled debt does.
  it.each<[Partial<FinancialAlertFormValues>, boolean]>([
    [{}, false],
    [{ creditScore: { val: '', range: '9' } }, false],
    [{ totalDebt: { val: '1.500 TL', range: '1' } }, true],
    [{ totalDebt: { val: '', range: '3' } }, true],
    [{ latency: false }, true],
  ])('are changed by %j: %s', (edit, expected) => {
    expect(isChanged({ ...untouched, ...edit }, stored)).toBe(expected);
  });

  it('go whole, at one local time, without what was emptied', () => {
    // A debt of 0 is still a threshold and stays a rule, whereas the emptied limit must vanish
    // from what is sent.
    const edit = { totalDebt: { val: '0 TL', range: '1' }, totalLimit: { val: '', range: '4' }, newProduct: true };
    const rules = constructDefinitionDetails({ ...untouched, ...edit }, stored, new Date(2026, 2, 5, 14, 7, 9, 123));
    // Month 2 above is March, as `Date` counts months from 0. The offset is matched by its form
    // only, so the test holds in whatever time zone it runs.
    const head = { durum: '1', girisTarihi: expect.stringMatching(/^2026-03-05T14:07:09\.123[+-]\d\d:\d\d$/) };
    // The match is exact: `kanal` is not carried over, the old `girisTarihi` gives way to the new
    // time, and the added notice gets the identifier 0.
    expect(rules).toEqual({
      BORC: { ...head, uyariDetayId: 7, kriterDegeri: '0', uyariTurId: 1 },
      GECIKME: { ...head, uyariDetayId: 9, uyariTurId: 10 },
      YENI_URUN_ACILISI: { ...head, uyariDetayId: 0, uyariTurId: 11 },
    });
  });
});

// An empty score is valid because the threshold is optional; otherwise 1 to 1900 is the range,
// tested on both sides of each end. Text 13 serves the empty and the invalid scores alike.
it.each([
  ['', true, 13],
  ['0', false, 13],
  ['1', true, 7],
  ['1469', true, 9],
  ['1470', true, 10],
  ['1900', true, 11],
  ['1901', false, 13],
])('takes the score "%s": %s, and explains it', (val, isValid, text) => {
  expect(createFinancialAlertFormSchema.isValidSync({ ...formValuesOf({}), creditScore: { val, range: '7' } })).toBe(
    isValid,
  );
  expect(scoreTextOf(val)).toBe(`financialnotificationsettings.explanation.${text}`);
});

it('finds the newest result of each threshold, and lists the notices newest first', () => {
  // Types 1 and 3 both belong to the debt, so the result of 4 March wins over that of 1 March. The
  // notice without a time sorts as 0 and comes last.
  const uyariSonucList = [
    { uyariTurId: 1, uretimTarihi: '2025-03-01T10:00:00', uyariSorguSonucTemp: { kriterDegeri: 1 } },
    { uyariTurId: 12, uyariSonuc: 'Tarihsiz' },
    { uyariTurId: 10, uretimTarihi: '2025-03-02T10:00:00', uyariSonuc: 'Gecikme' },
    { uyariTurId: 3, uretimTarihi: '2025-03-04T10:00:00', uyariSorguSonucTemp: { kriterDegeri: '2.5', oran: -12 } },
    { uyariTurId: 11, uretimTarihi: '2025-03-05T10:00:00', uyariSonuc: 'Açılış' },
  ];
  expect(readAlertFindings({ uyariSonucList })).toEqual({
    debt: { threshold: 2.5, current: undefined, change: -12 },
    notices: [
      { title: 'Açılış', date: '05/03/2025' },
      { title: 'Gecikme', date: '02/03/2025' },
      { title: 'Tarihsiz', date: '' },
    ],
  });
});

// The count is one less than the days added, and it is given for 32 and 2 but not for 33 or 1.
it.each([
  [33, undefined],
  [32, 31],
  [2, 1],
  [1, undefined],
  [-1, undefined],
])('reminds of a first package that ends in %d days with the count %s', (days, daysLeft) => {
  const now = dayjs('2026-06-10T09:30:00');
  const ending = (code: string, after: number) => ({
    ...anOwnedPackage(code),
    endDate: now.add(after, 'day').endOf('day').format(PACKAGE_DATE_PATTERN),
  });
  // Only the middle package decides: the MINI before it is passed over, and the KLASIK with 10
  // days does not step in when the first KLASIK gives no count.
  const packages = [ending('MINI', 5), ending('KLASIK', days), ending('KLASIK', 10)];
  expect(packageReminderOf(packages, now)?.daysLeft).toBe(daysLeft);
});
