import type { IconName } from '@/components/Icon/Icon';
import type { ColorKey } from '@/components/theme/colors';
import type { UyapDecision } from '@/features/reports/chequeReportTypes';
import { listOf, textOf } from '@/services/api/replyFields';

import { formatISODateToDisplay } from './reportTerms';

export interface StatusDisplay {
  value: string;
  iconName: IconName;
  color: ColorKey;
  /** Of the value, where it is not that of the icon's disc. */
  valueColor?: ColorKey;
}

export interface CourtDecision {
  status: string;
  /** Empty when the server's is no date. */
  date: string;
}

/** What is known of a drawer's right to draw cheques, and of one cheque. */
export interface DrawerStatus {
  /** `opens` is the sheet that tells more. */
  ban: StatusDisplay & { opens?: 'banDate' | 'decisions' };
  bankruptcy: StatusDisplay;
  injunction: StatusDisplay;
  banDate?: string;
  decisions: CourtDecision[];
}

/** A table's row for a status letter. A letter that it lacks clears nobody and accuses nobody. */
export const byLetter = <Row>(table: Record<string, Row> & { DEFAULT: Row }, letter: string): Row =>
  (Object.hasOwn(table, letter) && table[letter]) || table.DEFAULT;

export const readDecisions = (decisions: UyapDecision[] | undefined): CourtDecision[] =>
  listOf(decisions).map(({ statusDescription, decisionDate }) => ({
    status: textOf(statusDescription),
    date: formatISODateToDisplay(textOf(decisionDate)),
  }));
