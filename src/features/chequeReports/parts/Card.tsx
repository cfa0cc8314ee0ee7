import { Fragment, type ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';

import { useThemedStyle } from '@/components/theme/useThemedStyle';

import { cardStyle } from './cardStyle';

/** The plain ground of a report's figures. */
export function Card({ style, ...props }: ViewProps) {
  return <View {...props} style={[useThemedStyle(cardStyle).card, style]} />;
}

/** Its children side by side, equally wide; one under the other where one of them needs the whole row. */
export function Columns({ isStacked, children }: { isStacked?: boolean; children: ReactNode[] }) {
  const styles = useThemedStyle(cardStyle);

  return (
    <View style={isStacked ? styles.cards : styles.columns}>
      {children.map((child, index) => (
        <View key={index} style={!isStacked && styles.wide}>
          {child}
        </View>
      ))}
    </View>
  );
}

/** Its children one under the other, with a line between two. */
export function Divided({ children }: { children: ReactNode[] }) {
  const styles = useThemedStyle(cardStyle);

  return children.filter(Boolean).map((child, index) => (
    <Fragment key={index}>
      {index > 0 && <View style={styles.rule} />}
      {child}
    </Fragment>
  ));
}
