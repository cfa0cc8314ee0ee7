import type { Numeric } from '@/features/reports/reportTypes';
import { textOf } from '@/services/api/replyFields';

type Field = Numeric | null | undefined;

/** In the place of a table that has not come: its words for an empty one would clear the drawer. */
export const NO_DATA = 'Veri Alınamadı';

export const textOrDash = (field: Field) => textOf(field) || '-';

export const beginsWithNumber = (field: Field) => !Number.isNaN(parseInt(textOf(field), 10));

/** The whole number with which a field begins; 0 when there is none. */
export const integerOf = (field: Field) => parseInt(textOf(field), 10) || 0;
