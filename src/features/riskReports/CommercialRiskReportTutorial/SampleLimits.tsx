/*
 * Draws the sample cards of the product page, one block for a group's limit and one for a
 * company's own. Titles come from the translations, while amounts and ratios are written in by
 * hand. Nothing calculates them, so an amount and the bar beside it have to be changed together.
 */
import { CashorNonCashLimitCard } from '@/features/reports/commercial/CashorNonCashLimitCard';
import { SampleBlock } from '@/features/reports/productPage/SampleBlock';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { CommercialRiskReportTutorialIDs as IDs } from './CommercialRiskReportTutorialIDs';
import { TotalDebtandLimitCard } from './TotalDebtandLimitCard';

/**
 * The bar matches the amounts: 200.000.000 of 500.000.000 TL is 40 percent, hence progressValue
 * 40.
 */
export function SampleGroupLimit() {
  const { t, c } = useAppTranslation();

  return (
    <SampleBlock
      isPlain
      title={t('financialreports.commercialriskreportgroup')}
      description={c('financialreports.commercialriskreportgroup').desc}
      ids={{ title: IDs.headerTitle('title_desc'), description: IDs.headerTitle('title_desc') }}
    >
      <CashorNonCashLimitCard
        accessibilityLabel="credit_card_limits"
        bgVariant="navyGradient_2"
        title={t('common.totallimit')}
        totalDebt="200.000.000 TL"
        totalLimit="500.000.000 TL"
        progressValue={40}
      />
    </SampleBlock>
  );
}

/**
 * The first card is given no totalLimit, so TotalDebtandLimitCard shows the debt on a single line.
 * Its ratio text '%55' and its bar value 55 are separate props that must agree.
 */
export function SampleLimits() {
  const { t, c } = useAppTranslation();
  // Shared by the cash and the non-cash card. It is spread before their own props, so a prop
  // written after it would override it; the limit is left to each card.
  const owed = { totalDebt: '1.300.00 TL', bankCount: t('financialreports.twobanks'), progressValue: 50 };

  return (
    <SampleBlock
      title={t('financialreports.examinetotallimitanddebt.title')}
      description={c('financialreports.examinetotallimitanddebt.title').desc}
      ids={{
        block: IDs.gradientCard('image_background_card'),
        title: IDs.totalDebtandLimitTitle('title'),
        description: IDs.totalDebtandLimitDesc('desc'),
      }}
    >
      <TotalDebtandLimitCard
        accessibilityLabel="credit_debts"
        bgVariant="navyGradient_2"
        title={t('common.totaldebtandlimitratio')}
        ratio="%55"
        totalDebt="4.550.000 TL"
        progressValue={55}
      />
      <CashorNonCashLimitCard
        {...owed}
        accessibilityLabel="credit_card_limits"
        bgVariant="navyGradient"
        title={t('financialreports.cashlimits')}
        totalLimit="3.500.000 TL"
      />
      <CashorNonCashLimitCard
        {...owed}
        accessibilityLabel="kmh_limits"
        bgVariant="blueWaveGradient"
        title={t('financialreports.noncashlimits')}
        totalLimit="3.250.000 TL"
      />
    </SampleBlock>
  );
}
