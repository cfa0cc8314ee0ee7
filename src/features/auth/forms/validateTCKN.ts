const sum = (digits: number[]) => digits.reduce((total, digit) => total + digit, 0);

/** Whether a text is a national identity number: eleven digits, the last two of which check the others. */
export function validateTCKN(text: string | null | undefined): boolean {
  if (!text || !/^[1-9]\d{10}$/.test(text)) return false;
  const digits = text.split('').map(Number);
  const firstNine = digits.slice(0, 9);
  const atOddPlaces = sum(firstNine.filter((_, index) => index % 2 === 0));
  const atEvenPlaces = sum(firstNine) - atOddPlaces;
  return (7 * atOddPlaces + 9 * atEvenPlaces) % 10 === digits[9] && sum(digits.slice(0, 10)) % 10 === digits[10];
}
