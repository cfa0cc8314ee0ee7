import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { Dimensions, View, type ViewProps } from 'react-native';

interface InViewPortProps extends ViewProps {
  /** Told of the first measurement, and of every change after it. */
  onChange: (isVisible: boolean) => void;
  disabled?: boolean;
  /** Between two measurements, in milliseconds. */
  delay?: number;
  /** What lies this near the window's top is taken to be under the header. */
  offsetTop?: number;
}

/** Watches whether its content is on screen. It measures, because it cannot know what scrolls or drags it. */
export function InViewPort({ onChange, disabled, delay = 100, offsetTop = 100, ...viewProps }: InViewPortProps) {
  const view = useRef<View>(null);
  const navigation = use(NavigationContext);
  const report = useEffectEvent(onChange);

  useEffect(() => {
    if (disabled) return;
    let wasVisible: boolean | undefined;
    const poll = setInterval(() => {
      // A covered screen keeps its layout, and would seem to be in sight.
      if (navigation && !navigation.isFocused()) return;
      view.current?.measureInWindow((x, y, width, height) => {
        const screen = Dimensions.get('window');
        const top = y - offsetTop;
        const isVisible = top + height > 0 && top < screen.height && x + width > 0 && x < screen.width;
        if (isVisible !== wasVisible) report(isVisible);
        wasVisible = isVisible;
      });
    }, delay);
    return () => clearInterval(poll);
  }, [disabled, delay, offsetTop, navigation]);

  return <View ref={view} collapsable={false} {...viewProps} />;
}
