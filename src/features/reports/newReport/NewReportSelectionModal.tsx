/*
 * Shows the sheet that asks for whom a new report is, and reports each choice to analytics. The
 * flow itself lies in `useNewReport`, which gets the caller's `way` with a wrapped `buyForOther`
 * and gives back the two choices and the props of the same-day warning. Both sheets are rendered
 * side by side, since the warning opens only after the first has closed.
 */
import type { SheetControl } from '@/components/BottomSheet/useSheet';
import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { NoticeSheet } from '@/components/NoticeSheet/NoticeSheet';
import { EventHelpers, selectCustomerType } from '@/services/analytics/EventHelpers';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

import { productLabelOf } from '../products';
import type { NewReportWay } from './newReportWays';
import { SameDayReportModal } from './SameDayReportModal';
import { useNewReport } from './useNewReport';

interface NewReportSelectionModalProps {
  sheet: SheetControl;
  way: NewReportWay;
  subTitle?: string;
  /** A choice for someone else is reported at the press, instead of when its page opens. */
  reportsAtPress?: boolean;
  ids?: Partial<Record<'sheet' | 'forMe' | 'forOther' | 'warning', ElementIdProps>>;
}

/** Asks on a report's own pages for whom a new one is to be made. It brings its same-day warning along. */
export function NewReportSelectionModal({ sheet, way, subTitle, reportsAtPress, ids }: NewReportSelectionModalProps) {
  const { t } = useAppTranslation();
  const customerType = useAppSelector(selectCustomerType);
  const reportOther = () => EventHelpers.newReportForOthers(customerType, productLabelOf(way.variant, true));
  const { chooseMyself, chooseSomeoneElse, warning } = useNewReport(sheet, {
    ...way,
    // Stands after the spread, so it replaces the way's own function. `useNewReport` runs it
    // through `closeThen`, not at the press. Without `reportsAtPress` the event goes out here;
    // with it, `pressSomeoneElse` has sent it already, so one choice never counts twice.
    buyForOther() {
      if (!reportsAtPress) reportOther();
      way.buyForOther();
    },
  });

  // The event is sent before the same-day check, so it counts even when the member then stops at
  // the warning.
  function pressMyself() {
    EventHelpers.newReportForMyself(customerType, productLabelOf(way.variant));
    return chooseMyself();
  }

  function pressSomeoneElse() {
    if (reportsAtPress) reportOther();
    chooseSomeoneElse();
  }

  return (
    <>
      <NoticeSheet
        {...ids?.sheet}
        sheet={sheet}
        staysOpen
        backgroundColor="primary"
        title={t('common.buynewreport.title')}
        subTitle={subTitle ?? 'Rapor oluşturmak için lütfen seçim yapınız.'}
        subTitleSize="md"
        buttonTitle="Kendi Adıma"
        onPress={pressMyself}
        textButtonTitle={t('common.newreportforotherperson.button')}
        textButtonOnPress={pressSomeoneElse}
        ids={{ button: ids?.forMe, textButton: ids?.forOther }}
      />
      <SameDayReportModal {...warning} {...ids?.warning} />
    </>
  );
}
