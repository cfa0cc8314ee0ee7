export interface SelectOption {
  /** What the form stores. */
  key: string | number;
  /** What the member reads. */
  value: string;
  subTitle?: string;
}

/** How a field shows the option that was chosen in its sheet. */
export const chosenText = ({ value, subTitle }: SelectOption) => (subTitle ? `${value} ${subTitle}` : value);
