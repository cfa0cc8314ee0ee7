import type { Numeric } from '@/features/reports/reportTypes';
import { textOf } from '@/services/api/replyFields';

type Field = Numeric | null | undefined;

/** A field as it was sent, an empty one too. Only an absent one is replaced. */
export const sentOr = (field: Field, absent: string) => (field == null ? absent : textOf(field));

export const textOrDash = (field: Field) => textOf(field) || '-';

export const beginsWithNumber = (field: Field) => !Number.isNaN(parseInt(textOf(field), 10));

/** The whole number with which a field begins; 0 when there is none. */
export const integerOf = (field: Field) => parseInt(textOf(field), 10) || 0;
