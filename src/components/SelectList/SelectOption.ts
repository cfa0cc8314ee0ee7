export interface SelectOption {
  /** Unique in its list; this is what a form stores. */
  key: string | number;
  /** The label. */
  value: string;
  subTitle?: string;
}
