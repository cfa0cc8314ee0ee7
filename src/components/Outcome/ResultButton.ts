/**
 * Label and press handler of one button on a result page.
 */
export interface ResultButton {
  label: string;
  onPress: () => unknown;
}
