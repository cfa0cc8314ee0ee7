import { screen } from '@testing-library/react-native';

/** The iOS swipe on the shown page, as the native stack treats it: not begun, called off and reported, or done. */
export function swipeBack() {
  const pages = screen.UNSAFE_root.findAll(({ type }: { type: unknown }) => type === 'RNSScreen');
  const page = pages.at(-1)!.props;
  if (page.gestureEnabled === false) return;
  const report = page.preventNativeDismiss ? page.onNativeDismissCancelled : page.onDismissed;
  report({ nativeEvent: { dismissCount: 1 } });
}
