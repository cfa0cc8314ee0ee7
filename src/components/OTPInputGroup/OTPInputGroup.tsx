/*
 * Renders a row of digit boxes and wires it to `useOtpInputGroup`, which decides about entry and
 * focus. Boxes report text, keys, focus and blur with their index; the hook calls `onOtpChange`,
 * and the new code comes back through `otpVal` as `cells`. Where the platform needs a collector, a
 * zero-size field in front of the boxes takes in a one-time code as a whole. A refused code shows
 * only as placeholders, so the boxes are empty for the next digit.
 */
import { useImperativeHandle, type Ref } from 'react';
import { TextInput, View } from 'react-native';

import { textEntry } from '@/platform/textEntry/textEntry';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { fieldFrameStyle } from '../FieldFrame/fieldFrameStyle';
import { FieldText } from '../FieldFrame/FieldText';
import { useThemedStyle } from '../theme/useThemedStyle';
import { CommonOtpCompIds } from './CommonOtpCompIds';
import { otpInputGroupStyle } from './otpInputGroupStyle';
import { useOtpInputGroup, type OtpInputGroupOptions } from './useOtpInputGroup';

export interface OtpBoxes {
  /**
   * An index past the end lands on the last box: with six boxes, 6 focuses box 5.
   */
  focusBox: (index: number) => void;
}

interface OTPInputGroupProps extends OtpInputGroupOptions {
  ref?: Ref<OtpBoxes>;
  /** The screen part of the element identifiers. */
  flow: string;
}

/** One box for each digit of a one-time password. The caller holds the code. */
export function OTPInputGroup({ ref, flow, ...options }: OTPInputGroupProps) {
  const frame = useThemedStyle(fieldFrameStyle);
  const { t } = useAppTranslation();
  const styles = useThemedStyle(otpInputGroupStyle);
  // `cells` has `otpLength` entries, empty strings included, so the number of boxes does not
  // change while the code grows.
  const { cells, collector, ...group } = useOtpInputGroup(options);
  // Without a dependency list the handle is renewed on each render, so `focusBox` keeps to the
  // current `otpLength`.
  useImperativeHandle(ref, () => ({ focusBox: group.focusBox }));

  // The row claims a touch before its boxes can, and on release the focus goes to the first empty
  // box, whichever was pressed: with `12` held, a press on box 5 leads to box 2. In the frame
  // colours, failure takes precedence over focus.
  return (
    <View style={styles.row} onStartShouldSetResponderCapture={() => true} onResponderRelease={group.restoreFocus}>
      {textEntry.needsCodeCollector && (
        <TextInput
          ref={collector}
          aria-hidden
          value={group.held}
          onChangeText={group.collect}
          onKeyPress={event => group.pressKey(0, event)}
          keyboardType="number-pad"
          textContentType="oneTimeCode"
          autoComplete="one-time-code"
          importantForAutofill="yes"
          caretHidden
          style={styles.collector}
        />
      )}
      {cells.map((cell, index) => (
        <View
          key={index}
          {...CommonOtpCompIds.boxContainer(flow, index)}
          style={[
            frame.box,
            styles.box,
            group.isFailed(cell) ? frame.failed : group.focusedIndex === index && frame.focused,
          ]}
        >
          <FieldText
            {...CommonOtpCompIds.box(flow, index)}
            aria-label={`${t('otp.digit')} ${index + 1}`}
            ref={box => group.holdBox(index, box)}
            value={cell}
            placeholder={group.refused.charAt(index)}
            onChangeText={text => group.changeBox(index, text)}
            onKeyPress={event => group.pressKey(index, event)}
            onFocus={() => group.onBoxFocus(index)}
            onBlur={() => group.onBoxBlur(index)}
            autoFocus={index === 0}
            autoComplete={index === 0 ? textEntry.smsCodeHint : 'off'}
            keyboardType="number-pad"
            pressesButton
            blurOnSubmit={false}
            caretHidden
            contextMenuHidden
            style={styles.digit}
          />
        </View>
      ))}
    </View>
  );
}
