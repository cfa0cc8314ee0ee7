import { useIsFocused } from '@react-navigation/native';

import { AlertMessage } from '@/components/AlertMessage/AlertMessage';
import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { useAppSelector } from '@/store/hooks';

import { Box } from '../Box/Box';

/** The global error. A screen stays drawn under those it has opened, whose errors are not its own. */
export function ErrorLine(ids: Partial<ElementIdProps>) {
  const message = useAppSelector(state => state.error.message);
  const isFocused = useIsFocused();
  if (!isFocused || !message) return null;

  return (
    <Box {...ids}>
      <AlertMessage visible text={message} />
    </Box>
  );
}
