import { Dimensions } from 'react-native';

import type { WindowSize } from './windowSizeTypes';

const focusedField = () => (document.activeElement?.matches('input, textarea') ? document.activeElement : undefined);

let size: WindowSize | undefined;

/** No browser says that its keyboard is up. It is when the window gets lower, and no narrower, around a focused field. */
export function getWindowSize(): WindowSize {
  const { width, height } = Dimensions.get('window');
  if (size?.width === width && size.height === height) return size;

  // The field loses the focus before its keyboard has gone.
  const mayBeCovered = size?.width === width && (size.height < size.fullHeight || focusedField());
  size = { width, height, fullHeight: size && mayBeCovered ? Math.max(size.fullHeight, height) : height };
  if (height < size.fullHeight) revealFocusedField();
  return size;
}

/** The browser does so too early: before the footer has moved up over the field. */
function revealFocusedField() {
  requestAnimationFrame(() => requestAnimationFrame(() => focusedField()?.scrollIntoView({ block: 'center' })));
}
