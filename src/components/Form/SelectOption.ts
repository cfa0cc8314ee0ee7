export interface SelectOption {
  /** What the form stores. */
  key: string | number;
  /** What the member reads. */
  value: string;
  subTitle?: string;
}
