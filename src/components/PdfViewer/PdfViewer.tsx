import { useState, type ReactNode } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { log } from '@/platform/log/log';
import { PdfView } from '@/platform/pdf/pdfView';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { Button } from '../Button/Button';
import { ElementIDs } from '../elementIds/elementIds';
import { Icon } from '../Icon/Icon';
import type { IconName } from '../Icon/iconMap';
import { IconDisc } from '../IconDisc/IconDisc';
import { Text } from '../Text/Text';
import { useTheme } from '../theme/useTheme';
import { useThemedStyle } from '../theme/useThemedStyle';
import { pdfViewerStyle } from './pdfViewerStyle';
import type { ShownPdf } from './useShowPdf';

interface PdfViewerProps {
  /** From `useShowPdf`. */
  pdf: ShownPdf;
  /** The route's name, for the identifiers. */
  screen: string;
  /** Names the document, for screen readers and for a saved copy. */
  title?: string;
  /** Stands under the indicator. */
  loadingText?: string;
  /** Said in place of the general sentence when no file could be made. */
  failedText?: string;
}

/** Fills its room with the document, or says why there is none. */
export function PdfViewer({ pdf, screen, title, loadingText, failedText }: PdfViewerProps) {
  const styles = useThemedStyle(pdfViewerStyle);
  const { colors } = useTheme().theme;
  const { t } = useAppTranslation();
  const [unreadablePath, setUnreadablePath] = useState<string>();

  const failure = (text = t('pdf.failed')) => (
    <Notice icon="warning" text={text}>
      <Button title={t('page.notloaded.retry')} onPress={pdf.retry} {...ElementIDs.button(screen, 'retryPdf')} />
    </Notice>
  );

  if (pdf.kind === 'missing') return <Notice icon="documentPdf" text={t('pdf.missing')} />;
  if (pdf.kind === 'failed') return failure(failedText);
  if (pdf.kind === 'loading') {
    return (
      <View style={styles.centre}>
        <ActivityIndicator size="large" color={colors.accentText} />
        {loadingText ? <Text align="center">{loadingText}</Text> : null}
      </View>
    );
  }
  if (pdf.pdfpath === unreadablePath) return failure();

  return (
    <PdfView
      // A viewer that is handed another file keeps the last one's page and zoom, and a frame adds a step to Back.
      key={pdf.pdfpath}
      uri={pdf.pdfpath}
      title={title || t('pdf.title')}
      groundColor={colors.secondaryBackground}
      testID={ElementIDs.container(screen, 'pdf').testID}
      onError={error => {
        log.error('PDF error', error);
        setUnreadablePath(pdf.pdfpath);
      }}
      renderOpener={open => (
        <Notice icon="documentPdf" text={t('pdf.outside.message')}>
          <Button title={t('pdf.outside.button')} onPress={open} {...ElementIDs.button(screen, 'openPdf')} />
        </Notice>
      )}
    />
  );
}

function Notice({ icon, text, children }: { icon: IconName; text: string; children?: ReactNode }) {
  const styles = useThemedStyle(pdfViewerStyle);

  return (
    <View style={styles.centre}>
      <IconDisc>
        <Icon name={icon} size={32} tintColor="secondaryText" />
      </IconDisc>
      <Text role="status" align="center">
        {text}
      </Text>
      <View style={styles.action}>{children}</View>
    </View>
  );
}
