/*
 * Draws the newest toast near the bottom of the screen and takes it away after a while.
 * `showToast` hands each request to the listener set on mount; storing it starts an effect that
 * announces the text, brings the strip in and times its leaving. A request made while no host is
 * mounted is lost.
 */
import { use, useEffect, useState } from 'react';
import { AccessibilityInfo, Animated, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { animateTo } from '../theme/animateTo';
import { useThemedStyle } from '../theme/useThemedStyle';
import { onToast, type ToastRequest } from './showToast';
import { toastConfig } from './toastConfig';
import { toastStyle } from './toastStyle';

const STAY_MS = 4000;
/** Clear of the tab bar and of a screen's main button. */
const BOTTOM_DISTANCE = 96;

export function BaseToast() {
  const styles = useThemedStyle(toastStyle);
  const bottomInset = use(SafeAreaInsetsContext)?.bottom ?? 0;
  const [request, setRequest] = useState<ToastRequest>();
  const [presence] = useState(() => new Animated.Value(0));

  useEffect(() => onToast(setRequest), []);

  useEffect(() => {
    if (!request) return undefined;
    AccessibilityInfo.announceForAccessibility(request.text1);
    animateTo(presence, 1).start();
    // A toast that arrives during the fade-out animates the same value, which ends this animation
    // with `finished` false, so the new request is not cleared.
    const leave = () => animateTo(presence, 0, 200).start(({ finished }) => finished && setRequest(undefined));
    const stay = setTimeout(leave, STAY_MS);
    // `showToast` copies its request, so even the same message sent twice restarts the stay.
    return () => clearTimeout(stay);
  }, [request, presence]);

  if (!request) return null;
  const { type = 'success' } = request;
  const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [16, 0] });

  return (
    <Animated.View
      style={[styles.host, { bottom: bottomInset + BOTTOM_DISTANCE, opacity: presence, transform: [{ translateY }] }]}
    >
      <View role="alert" testID="toast" style={[styles.strip, styles[type]]}>
        {toastConfig[type](request, styles)}
      </View>
    </Animated.View>
  );
}
