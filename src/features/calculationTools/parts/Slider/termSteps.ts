const years = (count: number) => Array.from({ length: count }, (_, index) => 12 * (index + 1));

/** The slider's stops in months, by the longest term. */
const STEP_VALUES_MAP: Partial<Record<number, number[]>> = {
  12: [3, 6, 9, 12],
  24: [3, 6, 9, 12, 24],
  36: [3, 6, 9, 12, 24, 36],
  48: [3, 6, 9, 12, 24, 36, 48],
  120: years(10),
  180: years(15),
};

const OTHER_STEPS = [3, 6, 9, 12, 18, 24, 30, 36];

/** Never empty, and never above `max`. */
export function termStepsOf(max: number): number[] {
  const steps = STEP_VALUES_MAP[max] ?? OTHER_STEPS.filter(months => months <= max);
  return steps.length > 0 ? steps : [max];
}
