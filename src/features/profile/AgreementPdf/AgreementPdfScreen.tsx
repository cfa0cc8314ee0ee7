/*
 * Shows one agreement as a PDF, with its approval date in a band above and a share button in the
 * header. `useAgreementPdf` supplies the state of the document, and both the band and the button
 * wait until it is ready. The viewer gets the state in each case, along with the texts for loading
 * and failing.
 */
import { StyleSheet, View } from 'react-native';

import { PdfViewer } from '@/components/PdfViewer/PdfViewer';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { ShareButton } from '@/components/ShareButton/ShareButton';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { agreementShareTexts } from './agreementShareTexts';
import { useAgreementPdf } from './useAgreementPdf';

const screen = ScreenNames.AgreementPdf;

export function AgreementPdfScreen({ route: { params } }: ScreenProps<'AgreementPdf'>) {
  const styles = useThemedStyle(agreementPdfStyle);
  const { t } = useAppTranslation();
  // The default keeps the word "undefined" out of the band when neither the reply nor the params
  // hold a date.
  const { pdf, error, refusal, agreementDate = '' } = useAgreementPdf(params);
  const title = params?.title;
  const { subject, fileName } = agreementShareTexts(title);
  // Reads for example "PDF yüklenemedi: PDF creation failed". A refusal's own message is added
  // below it on a second line.
  const failure = `${t('profile.documentscontracts.notloadedpdf.error')} ${error}`;

  // `false` until the document is ready, which leaves the header without a button. The Base64 text
  // is shared under the name made from the title, not under the name of the cached file.
  const rightComponent = pdf.kind === 'ready' && (
    <ShareButton
      {...{ screen, fileName }}
      type="pdf"
      data={pdf.base64}
      title={subject}
      shareOptions={{ title: subject, subject }}
    />
  );

  return (
    <ScreenWrapper screenName={screen} headerProps={{ title: title || 'Sözleşme', rightComponent }}>
      {pdf.kind === 'ready' && (
        <View style={styles.band}>
          <Text font="DMSansMedium">{`${t('profile.documentscontracts.approvaldate.text')} ${agreementDate}`}</Text>
        </View>
      )}
      <PdfViewer
        {...{ pdf, screen, title }}
        loadingText={title && `${title} ${t('common.loading')}`}
        failedText={refusal ? `${failure}\n${refusal}` : failure}
      />
    </ScreenWrapper>
  );
}

/**
 * Can stand below the component because it is read only on rendering, when the module has finished
 * loading.
 */
const agreementPdfStyle = ({ colors }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    band: {
      marginTop: spacing(16),
      paddingHorizontal: spacing(24),
      paddingVertical: spacing(12),
      backgroundColor: colors.secondaryBackground,
    },
  });
