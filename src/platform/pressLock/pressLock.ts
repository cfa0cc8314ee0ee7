interface Lock {
  disabled: boolean;
  isLocked: boolean;
}

/** The props of a button that a press has locked for a while. */
export const useLockProps = ({ disabled, isLocked }: Lock) => ({ disabled: disabled || isLocked });
