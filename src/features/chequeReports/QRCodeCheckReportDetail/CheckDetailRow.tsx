/*
 * Draws one pressable card with a title, a count of cheques and an arrow. It holds no state and
 * knows nothing of where it leads: the caller passes the count and the action.
 */
import { View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { cardStyle } from '../parts/cardStyle';
import { useElementIds } from '../parts/useElementIds';

interface CheckDetailRowProps {
  /** A CMS key. */
  title: string;
  /** The number of the cheques behind the row. */
  total: string;
  /**
   * Runs on a press anywhere on the card, as the arrow is only a picture inside it.
   */
  onPress: () => void;
}

/** Leads to the page of one kind of the drawer's cheques. */
export function CheckDetailRow({ title, total, onPress }: CheckDetailRowProps) {
  const styles = useThemedStyle(cardStyle);
  const { t } = useAppTranslation();
  const ids = useElementIds();

  // The title is translated here, but total is printed as it comes, so the caller must hand it
  // over ready for display.
  return (
    <TouchableOpacity onPress={onPress} style={[styles.card, styles.line]} {...ids.button('arrowInBlue')}>
      <View style={[styles.wide, styles.texts]}>
        <Text font="DMSansMedium" variant="md" {...ids.text('contentTitle')}>
          {t(title)}
        </Text>
        <View style={styles.tightLine}>
          <Text color="body500" {...ids.text('summaryLeftTitle')}>
            {t('checkregistersystem.totalnumofchecks')}
          </Text>
          <Text font="DMSansSemiBold" {...ids.text('summaryLeftValue')}>
            {total}
          </Text>
        </View>
      </View>
      <Icon name="arrowInBlue" size={40} />
    </TouchableOpacity>
  );
}
