import { useRef, useState, type ReactNode } from 'react';
import {
  View,
  type Animated,
  type LayoutChangeEvent,
  type LayoutRectangle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ElementIDs } from '../elementIds/elementIds';
import { useScreenPart } from '../elementIds/useScreenPart';
import { Icon } from '../Icon/Icon';
import { Picture } from '../Picture/Picture';
import { pressBack } from '../screenHooks/backRules';
import { Text } from '../Text/Text';
import { useResponsive } from '../theme/useResponsive';
import { useThemedStyle } from '../theme/useThemedStyle';
import { TouchableOpacity } from '../TouchableOpacity/TouchableOpacity';
import { CollapsingTitle } from './CollapsingTitle';
import { headerStyle } from './headerStyle';

/** The room kept for a hanging title until it has been measured. */
export const DEFAULT_HEADER_PADDING = 35;

export interface HeaderProps {
  title?: string;
  rightComponent?: ReactNode;
  /** The button follows the screen's `useBackRule`. */
  showBackButton?: boolean;
  showVeltoraLogo?: boolean;
  /** Stands between the bar and the title. */
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  /** The body's scroll offset, given by the frame. Without it the title stands still. */
  scrollY?: Animated.Value;
  animatedHeader?: boolean;
  /** Told at the title's first layout, and again only if it grows: a long one wraps once the bar's width is known. */
  onChangeTitleHeight?: (height: number) => void;
}

export function Header({
  title,
  rightComponent,
  showBackButton = true,
  showVeltoraLogo = false,
  children,
  containerStyle,
  scrollY,
  animatedHeader = true,
  onChangeTitleHeight,
}: HeaderProps) {
  const styles = useThemedStyle(headerStyle);
  const screen = useScreenPart();
  const { t } = useAppTranslation();
  const { isLow } = useResponsive();
  const [header, onHeaderLayout] = useLayout();
  const [bar, onBarLayout] = useLayout();
  const [remainingArea, onRemainingAreaLayout] = useLayout();
  const reportedHeight = useRef(0);

  function reportTitleHeight({ nativeEvent: { layout } }: LayoutChangeEvent) {
    if (layout.height <= reportedHeight.current) return;
    reportedHeight.current = layout.height;
    onChangeTitleHeight?.(layout.height);
  }

  const titleProps = {
    ...ElementIDs.text(screen, 'header_title'),
    role: 'heading',
    numberOfLines: 2,
    onLayout: reportTitleHeight,
    children: title,
  } as const;
  const isStill = !animatedHeader || !scrollY;
  const stillTitle = Boolean(title) && isStill && <Text style={[styles.title, styles.stillTitle]} {...titleProps} />;

  return (
    <View style={[styles.container, containerStyle]} onLayout={onHeaderLayout}>
      <View style={styles.bar} onLayout={onBarLayout}>
        {/* In a low window the title stands in the bar, and there is no room for both. */}
        {showVeltoraLogo && !(isLow && title) && (
          <View style={styles.logoLayer}>
            <Picture name="veltoraLogo" resizeMode="contain" style={styles.logo} />
          </View>
        )}
        {showBackButton && (
          <TouchableOpacity
            activeOpacity={1}
            aria-label={t('common.back.button')}
            onPress={pressBack}
            style={styles.backButton}
            {...ElementIDs.button(screen, 'back')}
          >
            <Icon name="back" size={24} />
          </TouchableOpacity>
        )}
        <View style={styles.remainingArea} onLayout={onRemainingAreaLayout}>
          {isLow && stillTitle}
        </View>
        {rightComponent}
      </View>
      {children}
      {!isLow && stillTitle}
      {Boolean(title) && !isStill && (
        <CollapsingTitle scrollY={scrollY} header={header} bar={bar} remainingArea={remainingArea} {...titleProps} />
      )}
    </View>
  );
}

function useLayout() {
  const [layout, setLayout] = useState<LayoutRectangle>();

  function measure({ nativeEvent: { layout: measured } }: LayoutChangeEvent) {
    // A browser gives a covered page no size. Fitted to that, the title would wrap on the return and keep the room.
    if (measured.width > 0) setLayout(measured);
  }

  return [layout, measure] as const;
}
