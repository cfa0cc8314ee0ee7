/*
 * Lays out the credit score page from what useCreditScoreDetail returns. The two sheets are
 * created here and their openers handed to the hook, which decides when to open them. Until
 * loading ends, the frame receives no content but the selection sheet. After that the report's
 * parts appear, or UnreadReport in place of the owner and the score, while the recommendation and
 * the information rows come in both cases.
 */
import { useSheet } from '@/components/BottomSheet/useSheet';
import { NewReportSelectionModal } from '@/features/reports/newReport/NewReportSelectionModal';
import { RecommendedFinancialProducts } from '@/features/reports/parts/RecommendedFinancialProducts';
import { ReportPage } from '@/features/reports/reportPage/ReportPage';
import { UnreadReport } from '@/features/reports/reportPage/UnreadReport';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';

import { CREDIT_SCORE_DETAIL_STRINGS as STRINGS } from '../creditScoreStrings';
import { CreditScoreDetailIDs as IDs } from './CreditScoreDetailIDs';
import { CreditScorePackageSection } from './CreditScorePackageSection';
import { InformationRows } from './InformationRows';
import { OwnerCard } from './OwnerCard';
import { ScoreBlock } from './ScoreBlock';
import { ScoreHistory } from './ScoreHistory';
import { useCreditScoreDetail } from './useCreditScoreDetail';

/**
 * Does not depend on the report, so it is recommended even when none could be read.
 */
const FINANCIAL_FIT = {
  id: 0,
  key: '',
  title: 'Revurazo Rud',
  description: 'Kredili ürünlerinize özel öneri ve ipuçlar ile finansal sağlığınızı güçlendirin.',
};

/**
 * The title serves as file name and subject too, which gives a file such as "Veltora Kredi
 * Notu.pdf".
 */
const SHARE = { fileName: `${STRINGS.SCREEN_TITLE}.pdf`, title: STRINGS.SCREEN_TITLE, subject: STRINGS.SCREEN_TITLE };

const WITHOUT_REPORT = { failed: 'Raporunuz şu anda görüntülenemiyor.' };

export function CreditScoreDetail({ route }: ScreenProps<'CreditScoreDetail'>) {
  const selectionSheet = useSheet();
  const pdfErrorSheet = useSheet();
  // The route may come without parameters. The empty object then leaves both the reference and the
  // back flag undefined, and the hook has to cope with that.
  const { view, report, pdf, newReportWay, queryScore } = useCreditScoreDetail(route.params ?? {}, {
    openSelection: selectionSheet.open,
    onPdfShareError: pdfErrorSheet.open,
  });
  // Holds back the whole content, so a report that is already at hand stays hidden as well while
  // this is true.
  const isLoading = view.kind === 'loading';

  return (
    <ReportPage
      screenName={ScreenNames.CreditScoreDetail}
      title={STRINGS.SCREEN_TITLE}
      share={SHARE}
      pdf={pdf}
      pdfErrorSheet={pdfErrorSheet}
      isLoading={isLoading}
      button={{ title: STRINGS.QUERY_BUTTON_TITLE, onPress: queryScore }}
    >
      {!isLoading && (
        <>
          {report ? (
            <>
              <OwnerCard report={report} />
              <ScoreBlock report={report} />
            </>
          ) : (
            <UnreadReport read={view} texts={WITHOUT_REPORT} urunTipi={3} />
          )}
          <RecommendedFinancialProducts product={[FINANCIAL_FIT]} />
          {report && (
            <>
              <ScoreHistory report={report} />
              <CreditScorePackageSection productFeatureExplanation={report.productFeatureExplanation} />
            </>
          )}
          <InformationRows />
        </>
      )}
      <NewReportSelectionModal sheet={selectionSheet} way={newReportWay} ids={{ warning: IDs.Modals.warning }} />
    </ReportPage>
  );
}
