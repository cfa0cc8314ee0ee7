import { useSyncExternalStore, type ReactNode } from 'react';
import { AccessibilityInfo, Platform, StyleSheet, View, type TextProps } from 'react-native';

/** The styles that place a text among its neighbours. */
const PLACING =
  /^(margin|flex|inset|transform|(alignSelf|position|top|right|bottom|left|zIndex|display)$|(min|max)?(width|height)$)/i;

const listeners = new Set<() => void>();
let isVoiceOverOn = false;
let isWatching = false;

function setVoiceOver(isOn: boolean) {
  isVoiceOverOn = isOn;
  listeners.forEach(listener => listener());
}

function onVoiceOverChange(listener: () => void) {
  if (Platform.OS === 'ios' && !isWatching) {
    isWatching = true;
    AccessibilityInfo.addEventListener('screenReaderChanged', setVoiceOver);
    void AccessibilityInfo.isScreenReaderEnabled().then(setVoiceOver);
  }
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

interface SpokenTextProps {
  /** The text's own props. */
  text: TextProps;
  /** Draws the text, in what is left to it of `text.style`. */
  children: (style: TextProps['style']) => ReactNode;
}

/** iOS reads a text's label and never its value. While VoiceOver runs, a box in the text's place is read instead. */
export function SpokenText({ text, children }: SpokenTextProps) {
  const isNeeded = useSyncExternalStore(onVoiceOverChange, () => isVoiceOverOn);
  const { accessibilityLabel, accessibilityValue, accessibilityRole, role, style } = text;
  if (!isNeeded || !accessibilityLabel || text['aria-hidden']) return children(style);

  const styles = Object.entries(StyleSheet.flatten(style) ?? {});
  const placing = Object.fromEntries(styles.filter(([name]) => PLACING.test(name)));
  const look = Object.fromEntries(styles.filter(([name]) => !PLACING.test(name)));
  return (
    <View accessible {...{ accessibilityLabel, accessibilityValue, accessibilityRole, role }} style={placing}>
      {children({ ...look, flexGrow: 1 })}
    </View>
  );
}
