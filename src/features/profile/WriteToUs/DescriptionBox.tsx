/*
 * Draws the multiline message field of the contact form and keeps its text in react-hook-form. An
 * edit passes through useFormattedText, with format to judge it, and the resulting text goes to
 * setValue; useController then gives the new value back for the field, the label and the count.
 * Focus is kept apart in useFieldFocus and drives the border and the floating label.
 */
import { useController, type UseFormReturn } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { fieldFrameStyle } from '@/components/FieldFrame/fieldFrameStyle';
import { FieldText } from '@/components/FieldFrame/FieldText';
import { FloatingLabel } from '@/components/FieldFrame/FloatingLabel';
import { refuse } from '@/components/FieldFrame/textEdit';
import { useFieldFocus } from '@/components/FieldFrame/useFieldFocus';
import { FormErrorMessage } from '@/components/FormErrorMessage/FormErrorMessage';
import { useFormattedText } from '@/components/Input/useFormattedText';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { MAX_DESCRIPTION_LENGTH, PLAIN_TEXT, type WriteToUsValues } from './writeToUsForm';

/** The message itself, with a count of its characters. A change that brings a foreign character is dropped whole. */
export function DescriptionBox({ form }: { form: UseFormReturn<WriteToUsValues> }) {
  const frame = useThemedStyle(fieldFrameStyle);
  const styles = useThemedStyle(descriptionBoxStyle);
  // Goes to the field as aria-label too; the drawn label is aria-hidden, so that a screen reader
  // does not meet it twice.
  const label = useAppTranslation().t('helpcontactus.description');
  const { field, fieldState } = useController({ control: form.control, name: 'description' });
  // Leaving the field must reach field.onBlur, or the form would not learn that it was touched.
  const { isFocused, focusProps } = useFieldFocus({ markTouched: field.onBlur });
  const message = fieldState.error?.message;
  // At 300 characters the text is still valid by the schema, so the notice of the limit hangs on
  // this flag and not on the field's error. At 299 the notice goes and the count has its usual
  // colour again.
  const isFull = field.value.length >= MAX_DESCRIPTION_LENGTH;

  const textProps = useFormattedText({
    text: field.value,
    isPlain: true,
    // The whole new text is tested, not just the added part: 'Selam #1' fails on '#'. PLAIN_TEXT
    // has no g flag, so test() keeps no position between edits.
    format: edit => (PLAIN_TEXT.test(edit.text) ? edit : refuse(edit)),
    maxLength: MAX_DESCRIPTION_LENGTH,
    // Validates with the change itself, so an error can go away while the member is still typing
    // and need not wait for the blur.
    onChange: text => form.setValue('description', text, { shouldValidate: true }),
  });

  return (
    <View>
      <View style={[frame.box, styles.box, isFocused && styles.focused, Boolean(message) && frame.failed]}>
        <FieldText
          {...textProps}
          {...focusProps}
          aria-label={label}
          multiline
          autoCapitalize="sentences"
          style={styles.text}
        />
        <View aria-hidden style={[frame.labelLayer, styles.label]}>
          <FloatingLabel label={label} isFloated={isFocused || field.value !== ''} />
        </View>
        <Text variant="xs" color={isFull ? 'error' : 'body500'} align="right" style={styles.count}>
          {`${field.value.length}/${MAX_DESCRIPTION_LENGTH}`}
        </Text>
      </View>
      {isFull && <FormErrorMessage message="helpcontactus.descriptionmaxcount" uniqueId={null} />}
      <FormErrorMessage message={message} uniqueId="description" />
    </View>
  );
}

/**
 * May stand below the component that uses it, because it is read at render, after the module has
 * been evaluated.
 */
const descriptionBoxStyle = ({ colors }: AppTheme, { spacing, fontScale, responsiveHeight }: ResponsiveHelpers) =>
  StyleSheet.create({
    box: { minHeight: responsiveHeight(193) },
    // The second point of the border lies outside, so that the text stands still.
    focused: { borderColor: colors.primary, boxShadow: `0 0 0 1px ${colors.primary}` },
    label: { height: responsiveHeight(56) },
    text: { marginTop: responsiveHeight(28), lineHeight: fontScale(22), textAlignVertical: 'top' },
    count: { paddingHorizontal: spacing(16), paddingVertical: spacing(8) },
  });
