/*
 * Lists the instalment choices as a radio group, a row per choice with its name and formatted
 * price. It keeps no state: a press hands the choice to the caller, and the mark moves when a new
 * `selected` comes back.
 */
import { View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { RadioButton } from '@/components/RadioButton/RadioButton';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';

import { cardPaymentFormStyle } from './cardPaymentFormStyle';
import type { Installment } from './installments';

interface InstallmentsOptionSelectorProps {
  /**
   * The count serves as the key of a row, so no two options may share one.
   */
  options: Installment[];
  /**
   * Compared by identity, so it must be an object out of `options`; an equal copy would leave
   * every row unmarked. The form's hook ensures this by looking the tapped choice up in the
   * current list and falling back to the first.
   */
  selected?: Installment;
  onSelect: (installment: Installment) => void;
}

const TITLE = 'Taksit Seçenekleri';

export function InstallmentsOptionSelector({ options, selected, onSelect }: InstallmentsOptionSelectorProps) {
  const styles = useThemedStyle(cardPaymentFormStyle);
  const screen = useScreenPart();

  return (
    <View role="radiogroup" aria-label={TITLE}>
      <Text
        {...ElementIDs.text(screen, 'installmentOptions')}
        font="SpaceGroteskSemiBold"
        variant="lg"
        style={styles.installmentsTitle}
      >
        {TITLE}
      </Text>
      {options.map(option => (
        <TouchableOpacity
          key={option.count}
          accessibilityRole="radio"
          aria-checked={option === selected}
          onPress={() => onSelect(option)}
          style={styles.installment}
        >
          <RadioButton selected={option === selected} />
          <Text font="DMSansMedium" style={styles.installmentName}>
            {option.count === '1' ? 'Tek Çekim' : `${option.count} Taksit`}
          </Text>
          <Text font="SpaceGroteskSemiBold">{option.formattedLabel}</Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}
