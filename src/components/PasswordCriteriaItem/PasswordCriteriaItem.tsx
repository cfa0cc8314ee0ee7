import { View } from 'react-native';

import { ElementIDs } from '../elementIds/elementIds';
import { useScreenPart } from '../elementIds/useScreenPart';
import { Icon } from '../Icon/Icon';
import { Text } from '../Text/Text';
import { useThemedStyle } from '../theme/useThemedStyle';
import { passwordCriteriaItemStyle } from './passwordCriteriaItemStyle';

export interface PasswordCriterion {
  id: number;
  text: string;
  /** The rule is met. */
  status: boolean;
}

export function PasswordCriteriaItem({ criteriaList }: { criteriaList: readonly PasswordCriterion[] }) {
  const styles = useThemedStyle(passwordCriteriaItemStyle);
  const screen = useScreenPart();

  return (
    <View style={styles.container}>
      {criteriaList.map(({ id, text, status }) => (
        <View
          key={id}
          accessible
          role="checkbox"
          aria-checked={status}
          aria-disabled
          aria-label={text}
          style={styles.row}
        >
          <Icon name="RoundedCheck" size={24} color={status ? 'malachite' : 'spunPearl'} />
          <Text
            {...ElementIDs.text(screen, `passwordCriteriaItem_${id}`)}
            color={status ? 'successLight' : 'primaryText'}
            style={styles.text}
          >
            {text}
          </Text>
        </View>
      ))}
    </View>
  );
}
