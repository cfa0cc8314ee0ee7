/*
 * Draws the card fields, the 3-D Secure checkbox, the instalment choices and the sheet that
 * explains a refused card. The state lives in `useCardPaymentForm`: a complete card number is
 * checked with the server, and the verdict brings the instalments, locks the checkbox or opens the
 * sheet. There is no pay button here; the host submits through the `ref` among the options.
 */
import { useFormState, type UseFormReturn } from 'react-hook-form';
import { View } from 'react-native';

import { Checkbox } from '@/components/Checkbox/Checkbox';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Input } from '@/components/Input/Input';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

import { PaymentErrorSheet } from '../parts/PaymentErrorSheet';
import type { CardFormData } from '../paymentTypes';
import { cardPaymentFormStyle } from './cardPaymentFormStyle';
import { InstallmentsOptionSelector } from './InstallmentsOptionSelector';
import { useCardPaymentForm, type CardPaymentFormOptions } from './useCardPaymentForm';

interface CardPaymentFormProps extends CardPaymentFormOptions {
  /** Without the checkbox every payment goes through 3-D Secure. */
  threeDsecureShow?: boolean;
}

/** The one card form. What is typed lives in it alone, and goes when it does. */
export function CardPaymentForm({ threeDsecureShow, ...options }: CardPaymentFormProps) {
  const styles = useThemedStyle(cardPaymentFormStyle);
  const screen = useScreenPart();
  // `options` passes on `ref`, `terms` and `onEdit` untouched. When the checkbox is not drawn,
  // `use3DSecure` keeps its default of true, and that is what the submitted card carries.
  const { form, errorSheet, ...card } = useCardPaymentForm(options);

  return (
    <View>
      <View style={styles.fields}>
        <CardField form={form} name="cardNumber" next="nameOnCard" />
        <CardField form={form} name="nameOnCard" next="expiredDate" />
        <View style={styles.pair}>
          <View style={styles.expiry}>
            <CardField form={form} name="expiredDate" next="cvv" />
          </View>
          <View style={styles.code}>
            <CardField form={form} name="cvv" isLast={!threeDsecureShow && card.installments.length === 0} />
          </View>
        </View>
        {threeDsecureShow && (
          <Checkbox
            {...ElementIDs.icon(screen, 'use3DSecure')}
            control={form.control}
            name="use3DSecure"
            label="3D Secure ile ödemek istiyorum"
            disabled={card.isThreeDLocked}
            style={styles.threeDSecure}
          />
        )}
      </View>
      {card.installments.length > 0 && (
        <InstallmentsOptionSelector
          options={card.installments}
          selected={card.chosenInstallment}
          onSelect={card.chooseInstallment}
        />
      )}
      <PaymentErrorSheet sheet={errorSheet} onClose={card.forgetRefusedCard} />
    </View>
  );
}

/**
 * The keys double as form field names, and `as const` keeps the values as literals for the props
 * of `Input`. A length of 19 leaves room for 16 digits and three blanks, which the schema strips
 * before it counts.
 */
const FIELDS = {
  cardNumber: {
    label: 'Kart Numarası',
    format: 'creditCard',
    keyboardType: 'number-pad',
    maxLength: 19,
    suffixIconName: 'card',
  },
  nameOnCard: { label: 'Kart Üzerindeki İsim', format: 'cleanText', autoCapitalize: 'words' },
  expiredDate: { label: 'Son Kullanma Tarihi', format: 'expiredDate', keyboardType: 'number-pad' },
  cvv: { label: 'CVV', format: 'onlyNumber', keyboardType: 'number-pad', maxLength: 3, secureTextEntry: true },
} as const;

interface CardFieldProps {
  form: UseFormReturn<CardFormData>;
  name: keyof typeof FIELDS;
  /** Where the keyboard's return key leads. */
  next?: keyof typeof FIELDS;
  /**
   * Lets the return key press the button. This holds for the CVV as long as neither the checkbox
   * nor an instalment list follows it, so it can change when a verdict arrives.
   */
  isLast?: boolean;
}

/**
 * With `next`, the return key moves the focus and `blurOnSubmit` stays off, so that the keyboard
 * does not close in between. The jump needs the target to be registered with the form, which is
 * why the hook keeps the field refs on a reset.
 */
function CardField({ form, name, next, isLast }: CardFieldProps) {
  const screen = useScreenPart();
  // Subscribes to the state of this one field, so an error in another field does not redraw it.
  const { errors } = useFormState({ control: form.control, name, exact: true });

  return (
    <Input
      {...ElementIDs.icon(screen, name)}
      {...FIELDS[name]}
      control={form.control}
      name={name}
      errorMessage={errors[name]?.message}
      // A browser would keep what it may fill in, for whoever sits there next.
      autoComplete="off"
      {...(next
        ? { returnKeyType: 'next', blurOnSubmit: false, onSubmitEditing: () => form.setFocus(next) }
        : { returnKeyType: 'done', pressesButton: isLast })}
    />
  );
}
