/*
 * Draws a list of stages as cards, each with an icon, a title and a description, and a dashed
 * connector between neighbours. Title and description are the two halves of one content entry,
 * looked up by cmsKey. Nothing is kept in state, so the cards follow the list that is given.
 */
import { Fragment } from 'react';
import { View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Icon, type IconName } from '@/components/Icon/Icon';
import { IconDisc } from '@/components/IconDisc/IconDisc';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ICON_SIZE, registerBusinessStyle } from './registerBusinessStyle';

/** The stages of a process, as a chain of cards. */
export function CardStepper({ list = [] }: { list?: readonly { cmsKey: string; iconName: IconName }[] }) {
  const { c } = useAppTranslation();
  const styles = useThemedStyle(registerBusinessStyle);
  const screen = useScreenPart();

  // A connector stands before each card but the first: three stages give three cards and two
  // connectors. cmsKey is also the React key, so it must not occur twice in the list, while the
  // index tells the element ids apart. An empty list draws nothing.
  return list.map(({ cmsKey, iconName }, index) => (
    <Fragment key={cmsKey}>
      {index > 0 && (
        <View style={styles.connector}>
          <Icon name="dashedBorder" size={ICON_SIZE} />
        </View>
      )}
      <View style={styles.card}>
        <IconDisc size={40} color="background">
          <Icon name={iconName} size={ICON_SIZE} tintColor="accentText" />
        </IconDisc>
        <View style={styles.texts}>
          <Text font="DMSansMedium" {...ElementIDs.text(screen, `CardStepperTitle_${index}`)}>
            {c(cmsKey).value}
          </Text>
          <Text
            font="DMSansMedium"
            variant="xs"
            color="disabledText"
            style={styles.description}
            {...ElementIDs.text(screen, `CardStepperDescription_${index}`)}
          >
            {c(cmsKey).desc}
          </Text>
        </View>
      </View>
    </Fragment>
  ));
}
