import type { IconName } from '@/components/Icon/Icon';

const INDEX_RANGES = [
  { key: 'financialreports.checkindexzero.title', backgroundColor: '#D46D49' },
  { key: 'financialreports.checkindexfirstrange.title', backgroundColor: '#EFD04D' },
  { key: 'financialreports.checkindexsecondrange.title', backgroundColor: '#4D7CB4' },
  { key: 'financialreports.checkindexthirdrange.title', backgroundColor: '#74B681' },
];

const REPORT_CONTENTS: { key: string; icon: IconName }[] = [
  { key: 'financialreports.badchecks.title', icon: 'block' },
  { key: 'financialreports.cancelledchecks.title', icon: 'closeCircle' },
  { key: 'financialreports.returnedchecks.title', icon: 'changeCircle' },
  { key: 'financialreports.paidchecks.title', icon: 'moneyGive' },
  { key: 'financialreports.postdatedchecks.title', icon: 'moneyTime' },
  { key: 'financialreports.blankchecks.title', icon: 'hourGlassLine' },
];

/** The legend of the cheque index, and what a cheque report holds. A row's two texts stand under one CMS key. */
export const CHECK_REPORT_DATA = {
  cardExplanation: INDEX_RANGES.map(({ key, backgroundColor }, id) => ({
    id,
    backgroundColor,
    text: key,
    explanation: key,
  })),
  usageArea: REPORT_CONTENTS.map(({ key, icon }, id) => ({ id, icon, title: key, description: key })),
};

/**
 * A sample of the last six months' cheque indexes, the current month last.
 * @public The cheque report's product page will read it.
 */
export const SCORES = [1000, 600, 500, 650, 527, 1000];
