/*
 * Draws from 100000 to 999999: the upper bound is exclusive.
 */
import { randomInt } from 'node:crypto';

export const sixDigitCode = () => String(randomInt(100_000, 1_000_000));
