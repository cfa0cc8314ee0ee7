/*
 * Describes PIN rules as plain data and tests a PIN against one of them.
 */
import type { PinPolicy } from './sealTypes';

export const PasswordPolicy = {
  exactLength: (length: number): PinPolicy => ({ rule: 'exactLength', length }),
  /** No `length` digits in a row that count up or down. */
  noConsecutive: (length: number): PinPolicy => ({ rule: 'noConsecutive', length }),
};

const RUNS = ['0123456789', '9876543210'];

export function meetsPolicy(pin: string, { rule, length }: PinPolicy): boolean {
  if (rule === 'exactLength') return pin.length === length;
  // With length 3, 1234 gives 123 and 234 and is refused; a PIN shorter than `length` gives no
  // stretches and passes.
  const stretches = Array.from({ length: pin.length - length + 1 }, (_, start) => pin.slice(start, start + length));
  return !stretches.some(stretch => RUNS.some(run => run.includes(stretch)));
}
