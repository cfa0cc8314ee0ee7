/*
 * Draws label and value pairs as summary fields, with a dash for an empty value.
 */
import { SummaryField } from '@/components/SummaryField/SummaryField';

export type SummaryRow = [label: string, value: string | undefined];

export function SummaryRows({ rows }: { rows: SummaryRow[] }) {
  // The label is the key, so no two rows of one list may share it.
  return rows.map(([label, value], index) => (
    <SummaryField key={label} label={label} value={value || '-'} isLast={index === rows.length - 1} />
  ));
}
