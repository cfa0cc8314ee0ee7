import type { QrCheckReportBean } from '@/features/reports/chequeReportTypes';
import { textOf } from '@/services/api/replyFields';

import { byLetter, readDecisions, type DrawerStatus, type StatusDisplay } from '../drawerStatus';
import { NO_DATA } from '../reportFields';

const FOUND: StatusDisplay = { value: 'Var', iconName: 'warning', color: 'error' };
const NONE: StatusDisplay = { value: 'Yok', iconName: 'checkRoundGreen', color: 'malachite' };
// In the disc's pale grey the words could hardly be read.
const UNKNOWN: StatusDisplay = {
  value: NO_DATA,
  iconName: 'questionCircle',
  color: 'disabledText',
  valueColor: 'body500',
};

const CHECK_BAN_STATUS_CONFIG = {
  E: { ...FOUND, opens: 'banDate' },
  H: NONE,
  X: { value: 'Bilgi Var', iconName: 'infoCircle', color: 'blazeOrange', opens: 'decisions' },
  DEFAULT: UNKNOWN,
} as const;

const INJUNCTION_STATUS_CONFIG = { E: FOUND, H: NONE, DEFAULT: UNKNOWN };

/** The server's words stand for a letter that we know, and for no other. */
const bankruptcyStatusConfig = (words: string) => ({
  E: { ...FOUND, value: words || FOUND.value },
  H: { ...NONE, value: words || NONE.value, color: 'successLight' as const },
  X: { ...UNKNOWN, value: words || 'Bilinmiyor' },
  B: { ...UNKNOWN, value: words || NO_DATA },
  DEFAULT: UNKNOWN,
});

/** The statuses as the bought report words them. Before the purchase they follow another table. */
export function readReportStatus({ qrGeneralCheckInfo: info, uyapDecisionList }: QrCheckReportBean): DrawerStatus {
  const bankruptcyConfig = bankruptcyStatusConfig(textOf(info?.bankruptcyDecisionDescription));
  return {
    ban: byLetter<DrawerStatus['ban']>(CHECK_BAN_STATUS_CONFIG, textOf(info?.banOfCheckStatus)),
    bankruptcy: byLetter(bankruptcyConfig, textOf(info?.bankruptcyDecision)),
    injunction: byLetter(INJUNCTION_STATUS_CONFIG, textOf(info?.injunctionStatus)),
    banDate: textOf(info?.checkBanDate),
    decisions: readDecisions(uyapDecisionList),
  };
}
