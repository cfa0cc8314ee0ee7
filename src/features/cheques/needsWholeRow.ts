/** What half of a narrow phone still shows legibly: "999.999.999,99 TRY". */
const LONGEST_HALF_WIDTH_VALUE = 18;

/** A cheque's amount may have sixteen digits, and is never shown cut. */
export const needsWholeRow = (value = '') => value.length > LONGEST_HALF_WIDTH_VALUE;
