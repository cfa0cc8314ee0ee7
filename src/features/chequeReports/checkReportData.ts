import type { IconName } from '@/components/Icon/Icon';

export const MAX_CHEQUE_INDEX = 1000;

/** The legend of the cheque index, and what a cheque report holds. A row's two texts stand under one CMS key. */
export const CHECK_REPORT_DATA = {
  cardExplanation: [
    { min: 0, max: 0, key: 'financialreports.checkindexzero.title', backgroundColor: '#D46D49' },
    { min: 1, max: 500, key: 'financialreports.checkindexfirstrange.title', backgroundColor: '#EFD04D' },
    { min: 501, max: 999, key: 'financialreports.checkindexsecondrange.title', backgroundColor: '#4D7CB4' },
    { min: 1000, max: 1000, key: 'financialreports.checkindexthirdrange.title', backgroundColor: '#74B681' },
  ],
  usageArea: [
    { key: 'financialreports.badchecks.title', icon: 'block' },
    { key: 'financialreports.cancelledchecks.title', icon: 'closeCircle' },
    { key: 'financialreports.returnedchecks.title', icon: 'changeCircle' },
    { key: 'financialreports.paidchecks.title', icon: 'moneyGive' },
    { key: 'financialreports.postdatedchecks.title', icon: 'moneyTime' },
    { key: 'financialreports.blankchecks.title', icon: 'hourGlassLine' },
  ] satisfies { key: string; icon: IconName }[],
};

/** The CMS key of the range that holds an index; empty for one that lies in none. */
export function getCheckIndexDescription(point: string): string {
  const index = point.trim() ? Number(point) : NaN;
  return CHECK_REPORT_DATA.cardExplanation.find(({ min, max }) => index >= min && index <= max)?.key ?? '';
}
