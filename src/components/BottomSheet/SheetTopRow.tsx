import { Keyboard, View, type StyleProp, type ViewStyle } from 'react-native';

import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { partIds } from '../elementIds/partIds';
import { IconButton } from '../IconButton/IconButton';
import { Stepper } from '../Stepper/Stepper';
import { useThemedStyle } from '../theme/useThemedStyle';
import { commonBottomSheetModalStyle } from './commonBottomSheetModalStyle';

export interface SheetTopRowOptions {
  testID?: string;
  /** Shows the back arrow, which takes the place of the step indicator. */
  isLeftIcon?: boolean;
  onBack?: () => void;
  hasStepper?: boolean;
  currentStep?: number;
  totalSteps?: number;
  noCross?: boolean;
  showCrossBackground?: boolean;
  /** Hides the bar of the drag handle. */
  hideIndicator?: boolean;
  /** Of the drag handle's bar. */
  customStyle?: StyleProp<ViewStyle>;
  /** Of the area around that bar. */
  handleStyle?: StyleProp<ViewStyle>;
}

export function SheetTopRow({
  isLeftIcon,
  onBack,
  hasStepper,
  currentStep = 0,
  totalSteps = 1,
  noCross,
  showCrossBackground,
  hideIndicator,
  customStyle,
  handleStyle,
  testID = 'bottomSheet',
  onCross,
}: SheetTopRowOptions & { onCross: () => void }) {
  const styles = useThemedStyle(commonBottomSheetModalStyle);
  const { t } = useAppTranslation();

  const button = (name: 'back' | 'close', action?: () => void) => {
    const ids = partIds({ testID }, `iconButton_${name}`);
    const onPress = () => {
      Keyboard.dismiss();
      action?.();
    };
    return { ...ids, 'aria-label': t(`common.${name}.button`), onPress };
  };

  return (
    <>
      <View style={[styles.handle, handleStyle]}>
        {!hideIndicator && <View style={[styles.handleBar, customStyle]} />}
      </View>
      <View style={styles.topRow}>
        {hasStepper && !isLeftIcon && <Stepper steps={totalSteps} currentStep={currentStep} />}
        {isLeftIcon && <IconButton iconName="arrowLeft" size={24} {...button('back', onBack)} />}
        {!noCross && (
          <View style={styles.crossColumn}>
            <IconButton iconName="closed" showCrossBackground={showCrossBackground} {...button('close', onCross)} />
          </View>
        )}
      </View>
    </>
  );
}
