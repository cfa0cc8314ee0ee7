import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { SheetControl } from '@/components/BottomSheet/useSheet';
import { Button, type ButtonProps } from '@/components/Button/Button';
import { CardPlaceholder } from '@/components/CardPlaceholder/CardPlaceholder';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { ShareButton } from '@/components/ShareButton/ShareButton';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { ScreenName } from '@/navigation/screenNames';

import { PdfErrorSheet } from '../parts/PdfErrorSheet';
import type { ReportPdf } from '../useReportPdf';

interface ReportPageProps {
  screenName: ScreenName;
  /** In the place of the route's own. */
  title?: string;
  /** How the share sheet names the document. */
  share: { fileName: string; subject: string; message?: string; title?: string };
  pdf: ReportPdf;
  pdfErrorSheet: SheetControl;
  /** Buys another report. */
  button: ButtonProps;
  /** Shapes as high as a report's first cards hold their place. Of the children only the sheets belong on the page then. */
  isLoading?: boolean;
  /** The cards, and the page's sheets. */
  children: ReactNode;
}

const FIRST_CARDS = [
  { name: 'head', height: 140 },
  { name: 'score or limits', height: 182 },
  { name: 'what follows', height: 168 },
];

/** The frame of a bought report: it stands whether or not the report could be loaded. */
export function ReportPage(props: ReportPageProps) {
  const { screenName, title, share, pdf, pdfErrorSheet, button, isLoading = false, children } = props;
  const styles = useThemedStyle(reportPageStyle);
  const { fileName, title: shareTitle, ...shareOptions } = share;
  const rightComponent = (
    <ShareButton
      screen={screenName}
      type="pdf"
      fileName={fileName}
      title={shareTitle}
      shareOptions={shareOptions}
      {...pdf}
      isLoading={isLoading || pdf.isLoading}
    />
  );

  return (
    <ScreenWrapper
      screenName={screenName}
      headerProps={{ ...(title && { title }), rightComponent }}
      stickyFooterComponent={
        <PageFooter>
          <Button {...button} />
        </PageFooter>
      }
    >
      <View aria-busy={isLoading} style={styles.page}>
        {isLoading && FIRST_CARDS.map(({ name, height }) => <CardPlaceholder key={name} height={height} />)}
        {children}
      </View>
      <PdfErrorSheet sheet={pdfErrorSheet} />
    </ScreenWrapper>
  );
}

const reportPageStyle = (_: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({ page: { gap: spacing(16), padding: spacing(24), paddingTop: spacing(16) } });
