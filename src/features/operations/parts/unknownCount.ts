/** Stands for the number of results while they load or have failed to: that is not zero. */
export const UNKNOWN_COUNT = '–';
