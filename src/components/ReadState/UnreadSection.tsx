import { View } from 'react-native';

import { SectionHeader } from '../SectionHeader/SectionHeader';
import { useResponsive } from '../theme/useResponsive';
import { ReadState, type ReadStateProps } from './ReadState';

interface UnreadSectionProps extends Pick<ReadStateProps, 'read' | 'texts'> {
  title: string;
  testID?: string;
}

/** A part of a page whose load has failed: its title stays, over what went wrong. */
export function UnreadSection({ title, testID, ...state }: UnreadSectionProps) {
  const { spacing } = useResponsive();

  return (
    <View testID={testID} style={{ gap: spacing(16) }}>
      <SectionHeader title={title} />
      <ReadState {...state} compact />
    </View>
  );
}
