const UNREADABLE = 30;

const numberIn = (text?: string) => Number(text?.replace(/[^\d,-]/g, ''));

/** The number in a sample card's caption as a percentage of its amount, to one decimal. Both come from the content. */
export function reviewRatio(amount: string | undefined, caption: string | undefined) {
  const ratio = Math.round((1000 * numberIn(caption)) / numberIn(amount)) / 10;
  return Number.isFinite(ratio) ? ratio : UNREADABLE;
}
