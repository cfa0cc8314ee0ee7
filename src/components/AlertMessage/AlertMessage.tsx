/*
 * Draws an error banner with an icon, an optional title, the message and an optional close button.
 * `AlertMessage` decides whether there is a banner, and `Banner` runs the hooks and draws it.
 * Closing goes through the store: an action is dispatched, and the banner leaves when the caller
 * renders it again without `visible`.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { clearError } from '@/store/errorSection';
import { useAppDispatch } from '@/store/hooks';

import { ElementIDs } from '../elementIds/elementIds';
import { useScreenPart } from '../elementIds/useScreenPart';
import { Icon } from '../Icon/Icon';
import { IconButton } from '../IconButton/IconButton';
import { IconDisc } from '../IconDisc/IconDisc';
import { Text } from '../Text/Text';
import type { ColorProp } from '../theme/colors';
import { useThemedStyle } from '../theme/useThemedStyle';
import { alertMessageStyle } from './alertMessageStyle';

/**
 * `Value` ties `dispatchValue` to the parameter of `setDispatch`, so the compiler rejects a value
 * the action creator does not take.
 */
export interface AlertMessageProps<Value> {
  visible?: boolean;
  /**
   * Its line is drawn even when this is empty, so a caller should tie `visible` to having a
   * message.
   */
  text?: string | null;
  /**
   * Null or empty leaves the title line out altogether.
   */
  textTitle?: string | null;
  showCloseButton?: boolean;
  /** Builds, from `dispatchValue`, what the close button dispatches. Without it the global error is cleared. */
  setDispatch?: (value: Value) => UnknownAction;
  /**
   * May be left out even with `setDispatch`, which is then called with undefined; the cast in
   * `close` hides that from the compiler.
   */
  dispatchValue?: Value;
  /** Runs after that dispatch. */
  onClose?: () => void;
  iconTintColor?: ColorProp;
  iconFillColor?: ColorProp;
  containerStyle?: StyleProp<ViewStyle>;
  iconContainerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  textTitleStyle?: StyleProp<TextStyle>;
}

/** The error banner under a form or a list. It goes when its caller's message does. */
export function AlertMessage<Value = undefined>({ visible, ...props }: AlertMessageProps<Value>) {
  // Drawn apart, so that its identifiers name the screen on which it appears.
  return visible ? <Banner {...props} /> : null;
}

/**
 * Mounted just while the banner is visible, so a hidden banner holds no store, theme or
 * translation hooks.
 */
function Banner<Value>(props: AlertMessageProps<Value>) {
  const { text, textTitle, showCloseButton = true, setDispatch, dispatchValue } = props;
  const { iconTintColor = 'secondaryText', iconFillColor = 'none' } = props;
  const styles = useThemedStyle(alertMessageStyle);
  const { t } = useAppTranslation();
  const dispatch = useAppDispatch();
  // Prefixes the identifiers of the texts and the button, so that the same banner can be told
  // apart from screen to screen.
  const screen = useScreenPart();

  // Does not hide the banner by itself. A caller that passes a message from its own state has to
  // clear that in `onClose`, because without `setDispatch` the dispatch touches the global error
  // alone.
  function close() {
    dispatch(setDispatch ? setDispatch(dispatchValue as Value) : clearError());
    props.onClose?.();
  }

  // The caller's styles come last in their arrays and so win: the zero margins from `ErrorLine`
  // replace the container's own top and bottom margins.
  return (
    <View role="alert" style={[styles.container, props.containerStyle]}>
      <IconDisc size={40} color="error" style={[styles.disc, props.iconContainerStyle]}>
        <Icon name="warning" size={25} color={iconFillColor} tintColor={iconTintColor} />
      </IconDisc>
      <View style={styles.texts}>
        {textTitle ? (
          <Text
            {...ElementIDs.text(screen, 'titleText')}
            font="DMSansMedium"
            style={[styles.title, props.textTitleStyle]}
          >
            {textTitle}
          </Text>
        ) : null}
        <Text
          {...ElementIDs.text(screen, 'infoTitle')}
          font="DMSansMedium"
          variant="xs"
          style={[styles.message, props.textStyle]}
        >
          {text}
        </Text>
      </View>
      {showCloseButton && (
        <IconButton
          aria-label={t('common.close.button')}
          {...ElementIDs.button(screen, 'infoButton')}
          iconName="closed"
          style={styles.close}
          onPress={close}
        />
      )}
    </View>
  );
}
