import type { ComponentProps } from 'react';

import { DynamicBottomSheet } from '@/components/DynamicBottomSheet/DynamicBottomSheet';
import { SameDayReportModal, sameDayWarning } from '@/features/reports/parts/SameDayReportModal';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { PurchaseSheetKey } from '../constants/shortcuts';
import type { PurchaseSheetRefs } from './ShortcutBar';
import { usePurchaseChoice } from './usePurchaseChoice';

const PERSONAL_BUTTONS = { buttonTitle: 'Kendi Adıma', secondaryButtonTitle: 'Diğer Kişi veya Kurum Adına' };

/** The sheets behind the shortcuts, which ask whom a report is bought for. */
export function PurchaseSheets({ modalRefs }: { modalRefs: PurchaseSheetRefs }) {
  const { t } = useAppTranslation();

  return (
    <>
      <PurchaseSheet
        kind="creditScore"
        modalRefs={modalRefs}
        iconName="whiteAnalyticArrow"
        title="Kredi Notu Sorgula"
        subTitle="Kredi Notu sorgulamak için lütfen seçim yapınız."
        sameDayText={sameDayWarning('Veltora Kredi Notu')}
        {...PERSONAL_BUTTONS}
      />
      <PurchaseSheet
        kind="riskReport"
        modalRefs={modalRefs}
        iconName="documentPdf"
        title="Notlu Risk Raporu Al"
        subTitle={t('financialreports.getnewreport.title')}
        {...PERSONAL_BUTTONS}
      />
      <PurchaseSheet
        kind="commercialRiskReport"
        modalRefs={modalRefs}
        title={t('financialreports.getcommercialriskreport.title')}
        subTitle={t('financialreports.getnewreport.title')}
        buttonTitle={t('common.newreportformyself.button')}
        secondaryButtonTitle={t('financialreports.forothercompanyorperson.link')}
      />
    </>
  );
}

interface PurchaseSheetProps extends ComponentProps<typeof DynamicBottomSheet> {
  kind: PurchaseSheetKey;
  modalRefs: PurchaseSheetRefs;
  sameDayText?: string;
}

function PurchaseSheet({ kind, modalRefs, sameDayText, ...look }: PurchaseSheetProps) {
  const sheet = modalRefs[kind];
  const { sameDaySheet, buyForSelf, buyForOther, buyAgain, showLastReport } = usePurchaseChoice(kind, sheet);

  return (
    <>
      <DynamicBottomSheet ref={sheet} {...look} onPrimaryPress={buyForSelf} onSecondaryPress={buyForOther} />
      <SameDayReportModal
        ref={sameDaySheet}
        subTitle={sameDayText}
        onPrimaryButton={buyAgain}
        onSecondaryButton={showLastReport}
      />
    </>
  );
}
