import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { ReadState } from '../ReadState/ReadState';
import type { Read } from '../screenHooks/useRead';
import { Text } from '../Text/Text';
import { TextWall } from './TextWall';

/**
 * A `TextWall` whose text a read brings. When that fails, the title stays above the message and its retry. So does a
 * denial: the text may be the only way out of its sheet.
 */
export function LoadedTextWall({ read, ...wall }: ComponentProps<typeof TextWall> & { read: Read<string> }) {
  if (read.kind === 'ready' || read.kind === 'loading' || read.kind === 'idle') {
    return <TextWall text={read.value} {...wall} />;
  }
  return (
    <View style={styles.unread}>
      <Text role="heading" font="SpaceGroteskSemiBold" variant="xl" color="accentText">
        {wall.title}
      </Text>
      <ReadState read={read.kind === 'denied' ? { ...read, kind: 'failed' } : read} compact />
    </View>
  );
}

const styles = StyleSheet.create({ unread: { gap: 12, marginTop: 24, paddingHorizontal: 16 } });
