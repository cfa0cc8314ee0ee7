import type { View } from 'react-native';

type Unsubscribe = (() => void) | undefined;

/** A phone has no wheel. */
export function onWheelTurn(_area: View | null, _listener: (direction: 'up' | 'down') => void): Unsubscribe {
  return undefined;
}

/** A phone has no Tab key. */
export function onKeyboardFocus(_area: View | null, _listener: () => void): Unsubscribe {
  return undefined;
}

/** A phone has no arrow keys. */
export function onSliderKey(_thumb: View | null, _listener: (steps: number) => void): Unsubscribe {
  return undefined;
}

/** A phone has no arrow keys. */
export function letKeysScroll(_scroller: unknown) {}

/** A finger's press stays with what it began on. */
export function letPressFinish(_cover: View | null) {}

/** A phone's cover takes all that presses. */
export function keepKeysOut(_cover: View | null): Unsubscribe {
  return undefined;
}
