import type { Ref } from 'react';
import {
  TouchableOpacity as NativeTouchable,
  type TouchableOpacityProps as NativeProps,
  View,
  type Insets,
  type ViewStyle,
} from 'react-native';

import { labelsAreIdentifiers, spokenValue } from '@/platform/screenReader/screenReader';

import { isLabelledByIdentifier } from '../elementIds/elementIds';
import { ShownWordsContext, useShownWords } from './useShownWords';

export interface TouchableOpacityProps extends NativeProps {
  ref?: Ref<View>;
}

/**
 * A pressable area that dims while pressed. It is announced as a button unless it is given another role, and read by
 * the texts that it shows. One that shows none is given its words as `aria-label`, beside its identifier.
 */
export function TouchableOpacity({ 'aria-label': words, ...props }: TouchableOpacityProps) {
  if (isLabelledByIdentifier(props)) return <Identified {...props} words={words} />;
  const isReadByItsTexts = words === undefined && !props.accessibilityLabel && props.accessible !== false;
  return labelsAreIdentifiers && isReadByItsTexts ? <Nameless {...props} /> : <Area {...props} aria-label={words} />;
}

/** iOS names a control after the labels of its texts, which may be their identifiers. */
function Nameless({ children, ...props }: TouchableOpacityProps) {
  const { shownWords, hasIdentifiedText, tell } = useShownWords();
  return (
    <Area {...props} aria-label={hasIdentifiedText ? shownWords : undefined}>
      <ShownWordsContext value={tell}>{children}</ShownWordsContext>
    </Area>
  );
}

function Identified({ words, children, ...props }: TouchableOpacityProps & { words?: string }) {
  const { shownWords, tell } = useShownWords();
  return (
    <Area {...spokenValue(words ?? shownWords)} {...props}>
      <ShownWordsContext value={tell}>{children}</ShownWordsContext>
    </Area>
  );
}

function Area({ children, ...props }: TouchableOpacityProps) {
  return (
    <NativeTouchable activeOpacity={0.6} accessibilityRole="button" {...props}>
      {props.hitSlop ? <View style={reachOf(props.hitSlop)} /> : null}
      {children}
    </NativeTouchable>
  );
}

/** Browsers know no `hitSlop`: an unseen child that reaches as far takes its presses. */
function reachOf(slop: number | Insets): ViewStyle {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof slop === 'number' ? { top: slop, right: slop, bottom: slop, left: slop } : slop;
  return { position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left };
}
