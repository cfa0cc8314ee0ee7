import { useId, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import type { ElementIdProps } from '../elementIds/elementIds';
import { FormErrorMessage } from '../FormErrorMessage/FormErrorMessage';
import { useThemedStyle } from '../theme/useThemedStyle';
import { FieldErrorContext } from './FieldErrorContext';
import { fieldFrameStyle } from './fieldFrameStyle';
import { FloatingLabel, type FloatingLabelProps } from './FloatingLabel';

interface FieldFrameProps extends Pick<FloatingLabelProps, 'isFloated' | 'isMuted' | 'restingSize'> {
  label?: string;
  isFocused?: boolean;
  multiline?: boolean;
  /** Keeps the label clear of an icon at the right end. */
  hasIcon?: boolean;
  errorMessage?: string;
  /** The `uniqueId` of the error line. */
  errorId?: string | null;
  ids?: { container?: ElementIdProps; frame?: ElementIdProps; label?: ElementIdProps };
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The box of a form's entry, with its floating label and the error line under it. The entry says its label itself. */
export function FieldFrame(props: FieldFrameProps) {
  const { label, isFocused, multiline, hasIcon, errorMessage, errorId, ids, style, children, ...labelState } = props;
  const styles = useThemedStyle(fieldFrameStyle);
  const errorLineId = useId();
  const border = errorMessage ? styles.failed : isFocused && styles.focused;

  return (
    <View {...ids?.container} style={style}>
      <View {...ids?.frame} style={[styles.box, styles.frame, multiline && styles.multiline, border]}>
        <FieldErrorContext value={errorMessage ? errorLineId : undefined}>{children}</FieldErrorContext>
        {label ? (
          <View aria-hidden style={[styles.labelLayer, hasIcon && styles.besideIcon]}>
            <FloatingLabel {...ids?.label} {...labelState} label={label} shift={multiline ? 26 : 12} />
          </View>
        ) : null}
      </View>
      <FormErrorMessage id={errorLineId} message={errorMessage} uniqueId={errorId} />
    </View>
  );
}
