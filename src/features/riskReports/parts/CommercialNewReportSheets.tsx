/*
 * Offers a company the choice between a report for itself and one for another company or person.
 * Both presses send an analytics event and then hand over to useNewReport, which also supplies the
 * props of the same-day warning. The caller owns the sheet control and opens the sheet.
 */
import type { SheetControl } from '@/components/BottomSheet/useSheet';
import { DynamicBottomSheet } from '@/components/DynamicBottomSheet/DynamicBottomSheet';
import { NEW_REPORT_WAYS } from '@/features/reports/newReport/newReportWays';
import { SameDayReportModal } from '@/features/reports/newReport/SameDayReportModal';
import { useNewReport } from '@/features/reports/newReport/useNewReport';
import { EventHelpers, selectCustomerType } from '@/services/analytics/EventHelpers';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

/** How analytics events name a company's report. */
export const COMMERCIAL_LABEL = 'Ticari Risk Raporu';

/** Asks a company for whom a new report is to be made. It brings its same-day warning along. */
export function CommercialNewReportSheets({ sheet }: { sheet: SheetControl }) {
  const { t } = useAppTranslation();
  const customerType = useAppSelector(selectCustomerType);
  const { chooseMyself, chooseSomeoneElse, warning } = useNewReport(sheet, NEW_REPORT_WAYS.riskReport);

  // The event goes out before the choice is carried out, so it counts the press and not a finished
  // purchase. The result of chooseMyself is returned to the sheet's primary button.
  function pressMyself() {
    EventHelpers.newReportForMyself(customerType, COMMERCIAL_LABEL);
    return chooseMyself();
  }

  function pressSomeoneElse() {
    EventHelpers.newReportForOthers(customerType, 'Başka Firma/Kişi Adına Ticari Risk Raporu');
    chooseSomeoneElse();
  }

  // The warning is a sibling of the choice sheet, not its child, so it doesn't depend on that
  // sheet's content being mounted.
  return (
    <>
      <DynamicBottomSheet
        sheet={sheet}
        title={t('financialreports.getcommercialriskreport.title')}
        subTitle={t('financialreports.getnewreport.title')}
        buttonTitle={t('common.newreportformyself.button')}
        onPrimaryPress={pressMyself}
        secondaryButtonTitle={t('financialreports.forothercompanyorperson.link')}
        onSecondaryPress={pressSomeoneElse}
      />
      <SameDayReportModal {...warning} />
    </>
  );
}
