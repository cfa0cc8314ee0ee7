/*
 * Mounts the purchase sheets that the shortcuts open, each together with its same-day warning. The
 * sheets in `modalRefs` must be the very ones given to the shortcut bar, since a press opens a
 * sheet through that record. The commercial sheet shares the risk report's way with the personal
 * one and differs in its texts and in having no icon.
 */
import type { ComponentProps } from 'react';

import { DynamicBottomSheet } from '@/components/DynamicBottomSheet/DynamicBottomSheet';
import { NEW_REPORT_WAYS, type NewReportWay } from '@/features/reports/newReport/newReportWays';
import { SameDayReportModal } from '@/features/reports/newReport/SameDayReportModal';
import { useNewReport } from '@/features/reports/newReport/useNewReport';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { PurchaseSheetRefs } from './ShortcutBar';

/**
 * Spread into both personal sheets; the commercial one takes its button titles from the
 * translations.
 */
const PERSONAL_BUTTONS = { buttonTitle: 'Kendi Adıma', secondaryButtonTitle: 'Diğer Kişi veya Kurum Adına' };

/** The sheets behind the shortcuts, which ask whom a report is bought for. */
export function PurchaseSheets({ modalRefs }: { modalRefs: PurchaseSheetRefs }) {
  const { t } = useAppTranslation();

  return (
    <>
      <PurchaseSheet
        sheet={modalRefs.creditScore}
        way={NEW_REPORT_WAYS.creditScore}
        iconName="whiteAnalyticArrow"
        title="Kredi Notu Sorgula"
        subTitle="Kredi Notu sorgulamak için lütfen seçim yapınız."
        {...PERSONAL_BUTTONS}
      />
      <PurchaseSheet
        sheet={modalRefs.riskReport}
        way={NEW_REPORT_WAYS.riskReport}
        iconName="documentPdf"
        title="Notlu Risk Raporu Al"
        subTitle={t('financialreports.getnewreport.title')}
        {...PERSONAL_BUTTONS}
      />
      <PurchaseSheet
        sheet={modalRefs.commercialRiskReport}
        way={NEW_REPORT_WAYS.riskReport}
        title={t('financialreports.getcommercialriskreport.title')}
        subTitle={t('financialreports.getnewreport.title')}
        buttonTitle={t('common.newreportformyself.button')}
        secondaryButtonTitle={t('financialreports.forothercompanyorperson.link')}
      />
    </>
  );
}

/**
 * `way` is taken out so that the rest can be spread whole onto the bottom sheet. The press
 * handlers follow the spread and so win over any that a caller passes.
 */
function PurchaseSheet({ way, ...choice }: ComponentProps<typeof DynamicBottomSheet> & { way: NewReportWay }) {
  // Called once per sheet, which binds each pair of handlers and its warning to one sheet and one
  // way.
  const { chooseMyself, chooseSomeoneElse, warning } = useNewReport(choice.sheet, way);

  return (
    <>
      <DynamicBottomSheet {...choice} onPrimaryPress={chooseMyself} onSecondaryPress={chooseSomeoneElse} />
      <SameDayReportModal {...warning} />
    </>
  );
}
