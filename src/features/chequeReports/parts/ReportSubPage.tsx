import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { HeaderProps } from '@/components/Header/Header';
import { ReadState } from '@/components/ReadState/ReadState';
import { IDLE } from '@/components/screenHooks/useRead';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { ScreenName } from '@/navigation/screenNames';

import { cardStyle } from './cardStyle';

interface ReportSubPageProps {
  screenName: ScreenName;
  header: HeaderProps;
  /** None after a link or a reload, which bring no part of a report. */
  children: ReactNode;
}

/** The frame of a page that shows one part of a report, which the report's own page hands over. */
export function ReportSubPage({ screenName, header, children }: ReportSubPageProps) {
  const styles = useThemedStyle(cardStyle);

  return (
    <ScreenWrapper screenName={screenName} headerProps={header}>
      <View style={styles.page}>{children ?? <ReadState read={IDLE} />}</View>
    </ScreenWrapper>
  );
}
