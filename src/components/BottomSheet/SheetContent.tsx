import { use, type ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { KeyboardScrollView } from '../KeyboardScrollView/KeyboardScrollView';
import { useResponsive } from '../theme/useResponsive';
import { useThemedStyle } from '../theme/useThemedStyle';
import { commonBottomSheetModalStyle } from './commonBottomSheetModalStyle';
import { SheetScrollContext } from './useSheetDrag';

export interface SheetContentProps {
  /** The content stretches to the sheet's height and does its own scrolling. A `SheetList` needs this. */
  isFlex?: boolean;
  /** Keeps a space under the content. Without it the content ends just above the system's buttons. */
  isPadding?: boolean;
  children?: ReactNode;
}

export function SheetContent({ isFlex, isPadding = true, children }: SheetContentProps) {
  const styles = useThemedStyle(commonBottomSheetModalStyle);
  const { responsiveHeight, height } = useResponsive();
  const { bottom } = useSafeAreaInsets();
  const scrollHandlers = use(SheetScrollContext);
  const space = Math.min(responsiveHeight(bottom > 0 ? 24 : 50), height / 10);
  const contentStyle = [styles.content, { paddingBottom: bottom + (isPadding ? space : 0) }];

  if (isFlex) return <View style={[styles.stretch, contentStyle]}>{children}</View>;
  return (
    <KeyboardScrollView
      bounces={false}
      scrollEventThrottle={16}
      {...scrollHandlers}
      contentContainerStyle={contentStyle}
    >
      {children}
    </KeyboardScrollView>
  );
}
