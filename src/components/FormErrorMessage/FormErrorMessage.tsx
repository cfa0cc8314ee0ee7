import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ElementIDs } from '../elementIds/elementIds';
import { useScreenPart } from '../elementIds/useScreenPart';
import { Text } from '../Text/Text';
import { useResponsive } from '../theme/useResponsive';

interface FormErrorMessageProps {
  /** A translation key, or a text that is already translated. */
  message?: string;
  /** Ends the element identifier; with `null` the line has none. */
  uniqueId?: string | null;
  /** By which a field points at this line. */
  id?: string;
}

export function FormErrorMessage({ message, uniqueId, id }: FormErrorMessageProps) {
  const { t } = useAppTranslation();
  const { spacing } = useResponsive();
  const screen = useScreenPart();
  if (!message) return null;

  const name = uniqueId ? `form_error_${uniqueId}` : 'form_error';
  const ids = uniqueId !== null && ElementIDs.text(screen, name);

  return (
    <Text {...ids} id={id} aria-live="polite" color="error" style={{ marginTop: spacing(4) }}>
      {t(message)}
    </Text>
  );
}
