import type { Ref } from 'react';
import { View } from 'react-native';

import { CommonBottomSheetModal, type BottomSheetHandle } from '../BottomSheet/CommonBottomSheetModal';
import { Button } from '../Button/Button';
import { ElementIDs } from '../elementIds/elementIds';
import { useScreenPart } from '../elementIds/useScreenPart';
import { Gap } from '../Gap/Gap';
import { Icon, type IconName } from '../Icon/Icon';
import { Text } from '../Text/Text';
import { useThemedStyle } from '../theme/useThemedStyle';
import { dynamicBottomSheetStyle } from './dynamicBottomSheetStyle';

interface DynamicBottomSheetProps {
  ref?: Ref<BottomSheetHandle>;
  title?: string;
  subTitle?: string;
  buttonTitle?: string;
  secondaryButtonTitle?: string;
  onPrimaryPress?: () => void;
  onSecondaryPress?: () => void;
  iconName?: IconName;
}

/** A choice between two ways onward. Neither button closes the sheet: the owner's handlers do. */
export function DynamicBottomSheet({
  ref,
  title,
  subTitle,
  buttonTitle,
  secondaryButtonTitle,
  onPrimaryPress,
  onSecondaryPress,
  iconName = 'warning',
}: DynamicBottomSheetProps) {
  const styles = useThemedStyle(dynamicBottomSheetStyle);
  const screen = useScreenPart();

  return (
    <CommonBottomSheetModal ref={ref} isDismissAll {...ElementIDs.modal(screen, 'dynamic_bottomSheetModal_container')}>
      <View style={styles.container}>
        <View style={styles.disc}>
          <Icon
            name={iconName}
            size={32}
            tintColor="secondaryText"
            {...ElementIDs.icon(screen, 'dynamic_bottomSheetModal_icon')}
          />
        </View>
        <Gap size={8} />
        <Text
          role="heading"
          font="SpaceGroteskSemiBold"
          variant="xl"
          align="center"
          {...ElementIDs.text(screen, 'title')}
        >
          {title}
        </Text>
        <Gap size={8} />
        <Text font="DMSansMedium" variant="md" align="center" {...ElementIDs.text(screen, 'description')}>
          {subTitle}
        </Text>
        <Gap size={24} />
        <Button title={buttonTitle} onPress={onPrimaryPress} {...ElementIDs.button(screen, 'primary_button')} />
        <Button
          variant="text"
          title={secondaryButtonTitle}
          onPress={onSecondaryPress}
          customTextStyle={styles.underlined}
          {...ElementIDs.button(screen, 'secondary_button')}
        />
      </View>
    </CommonBottomSheetModal>
  );
}
