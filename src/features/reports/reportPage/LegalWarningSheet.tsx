/*
 * Shows a heading and, under it, a legal text that is read from the server. The kind chooses the
 * text out of the reply, and the state of the read decides whether the text or a notice of that
 * state is drawn.
 */
import { View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { ReadState } from '@/components/ReadState/ReadState';
import { useRead } from '@/components/screenHooks/useRead';
import { Text } from '@/components/Text/Text';
import { useResponsive } from '@/components/theme/useResponsive';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { legalWarningService, readLegalWarning, type LegalWarningKind } from '../legalWarningService';

export interface LegalWarningSheetProps {
  kind: LegalWarningKind;
  title?: string;
}

// oxlint-disable-next-line house/key-has-text -- an identifier, though it reads like a key
const TEXT_ID = 'financialreports.legalnotices';

/** The content of a sheet of legal notices. It asks for its text when the sheet opens. */
export function LegalWarningSheet({ kind, title }: LegalWarningSheetProps) {
  const { spacing, fontScale } = useResponsive();
  const { t } = useAppTranslation();
  const screen = useScreenPart();
  // The request itself carries no argument: the kind goes only to the function that reads the
  // reply. Sheets of different kinds therefore ask for the same thing, and a reply that is already
  // held can serve them.
  const text = useRead(legalWarningService.endpoints.getLegalWarning, undefined, readLegalWarning(kind), {
    cached: true,
  });

  // The heading stands outside the choice below, so it stays in view while the text loads or after
  // it fails.
  return (
    <View style={{ gap: spacing(24), paddingHorizontal: spacing(16) }}>
      <Text
        role="heading"
        font="SpaceGroteskSemiBold"
        variant="xl"
        {...ElementIDs.text(screen, 'financialreports.legalnotices.title')}
      >
        {title ?? t('financialreports.legalnotices.title')}
      </Text>
      {text.kind === 'ready' ? (
        <Text style={{ lineHeight: fontScale(21) }} {...ElementIDs.text(screen, TEXT_ID)}>
          {text.value}
        </Text>
      ) : (
        <ReadState read={text} compact />
      )}
    </View>
  );
}
