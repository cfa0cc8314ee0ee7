/*
 * Draws one cheque of the list as a pressable card: bank logo and due date on top, then issuer,
 * amount and a line for the due warning. The local `figure` helper renders each label with its
 * value, and the tab supplies the background, the issuer's label and the key for the test ids. The
 * card holds no state; a press goes to `onPress`.
 */
import { View } from 'react-native';

import { BankLogo } from '@/components/BankLogo/BankLogo';
import { Icon } from '@/components/Icon/Icon';
import { IconDisc } from '@/components/IconDisc/IconDisc';
import { Picture } from '@/components/Picture/Picture';
import { Text, type TextProps } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { eftLogoUri } from '@/services/pictureUris';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { amountTextOf } from '../checkTexts';
import type { RegisteredCheck } from '../chequeTypes';
import { calculateDaysUntilDue, shouldShowDueReminder } from '../dueDates';
import type { CheckTabRow } from './checkList';
import { CheckDetailCardIDs } from './CheckRegistrationSystemIDs';
import { checkRegistrationSystemStyle } from './checkRegistrationSystemStyle';

interface CheckDetailCardProps {
  check: RegisteredCheck;
  tab: CheckTabRow;
  index: number;
  /**
   * Passed in rather than read here, so the cards of one list count their days from the same date.
   */
  today: Date;
  onPress: () => void;
}

/**
 * A long value stays on one line and shrinks to no less than 75% of its size.
 */
const SHRINKS = { numberOfLines: 1, adjustsFontSizeToFit: true, minimumFontScale: 0.75 } as const;

export function CheckDetailCard({ check, tab, index, today, onPress }: CheckDetailCardProps) {
  const styles = useThemedStyle(checkRegistrationSystemStyle);
  const { t } = useAppTranslation();
  // Position within the tab, not the cheque, makes the id: the first card of the first tab gets
  // `checkDetail0`.
  const ids = CheckDetailCardIDs(`${tab.cardKey}${index}`);
  const days = calculateDaysUntilDue(check.checkExpiryDate, today);
  // False when no reminder is due; the render below then puts a single blank in its place, so the
  // text line is still there.
  const warning = shouldShowDueReminder(days) && t('checkregistersystem.daysleftuntilduedate', { count: days });

  // `look` is spread after the defaults, so the amount's `xl` and its own font win over `md` and
  // `DMSansMedium`.
  const figure = (name: string, label: string, value: string | undefined, look?: TextProps) => (
    <View>
      <Text variant="xs" color="secondaryText" style={styles.label} {...ids.text(`${name}Label`)}>
        {label}
      </Text>
      <Text font="DMSansMedium" variant="md" color="secondaryText" {...SHRINKS} {...look} {...ids.text(`${name}Value`)}>
        {value}
      </Text>
    </View>
  );

  return (
    <TouchableOpacity activeOpacity={0.9} onPress={onPress} {...ids.card}>
      <Picture name={tab.ground} style={styles.card}>
        <View style={styles.cardRow}>
          <BankLogo uri={eftLogoUri(check.checkEftCode)} name={check.checkBankName} />
          <View style={styles.fill}>
            {figure('dueDate', t('checkregistersystem.maturitydate'), check.checkExpiryDate)}
          </View>
          <IconDisc size={36}>
            <Icon name="upRight" size={24} />
          </IconDisc>
        </View>
        {figure('checkIssuer', t(tab.issuerLabel), check.requestedTitle)}
        {figure(
          'checkAmount',
          t('checkregistersystem.checkamount'),
          amountTextOf(check.checkAmount, check.checkCurrencyType),
          {
            font: 'SpaceGroteskSemiBold',
            variant: 'xl',
          },
        )}
        <View style={styles.warning} {...ids.warning}>
          {warning ? <Icon name="info" size={20} tintColor="secondaryText" /> : null}
          <Text variant="xs" color="secondaryText" {...ids.text('dueDateWarningText')}>
            {warning || ' '}
          </Text>
        </View>
      </Picture>
    </TouchableOpacity>
  );
}
