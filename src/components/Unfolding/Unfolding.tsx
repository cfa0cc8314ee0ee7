import { use, useRef, type ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';

import { PageScrollContext } from '../KeyboardScrollView/pageScrollContext';

interface UnfoldingProps extends ViewProps {
  /** What is pressed, and stays in sight. */
  head: ReactNode;
  isUnfolded: boolean;
}

/** A row whose text unfolds below it. The page scrolls until both can be seen whole. */
export function Unfolding({ head, isUnfolded, children, ...viewProps }: UnfoldingProps) {
  const { reveal } = use(PageScrollContext);
  const row = useRef<View>(null);

  return (
    <View ref={row} {...viewProps}>
      {head}
      {isUnfolded && <Unfolded onFirstLayout={() => row.current && reveal(row.current)}>{children}</Unfolded>}
    </View>
  );
}

function Unfolded({ onFirstLayout, children }: { onFirstLayout: () => void; children: ReactNode }) {
  const isLaidOut = useRef(false);

  /** Later ones, as when a browser shows a covered page again, are no reason to scroll. */
  function onLayout() {
    if (!isLaidOut.current) onFirstLayout();
    isLaidOut.current = true;
  }

  return <View onLayout={onLayout}>{children}</View>;
}
