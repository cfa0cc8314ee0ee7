/*
 * Shows one institution card in full: its mark, four amounts, two boxes for cash and non-cash
 * limits, and rows on revision and delays. The whole card comes in the route parameters, so the
 * page fetches nothing itself. The ratios of the two boxes are worked out here, because the card
 * carries only one for its total.
 */
import { View } from 'react-native';

import { SectionHeader } from '@/components/SectionHeader/SectionHeader';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { ScreenProps } from '@/navigation/routeParams';
import { eftLogoUri } from '@/services/pictureUris';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { bankOf, calculateDebtRatio, NO_AMOUNT } from '../FinancialCompassCommercial/commercialInstitutions';
import { compassStyle } from '../parts/compassStyle';
import { DetailRows } from '../parts/DetailRows';
import { EmptyState } from '../parts/EmptyState';
import { InfoCards } from '../parts/InfoCards';
import { InstitutionMark } from '../parts/InstitutionMark';
import { LimitBox } from '../parts/LimitBox';

/** What one institution has granted to a company, and what is owed to it. */
export function FinancialInstitutionDetail({ route }: ScreenProps<'FinancialInstitutionDetail'>) {
  const styles = useThemedStyle(compassStyle);
  const { t } = useAppTranslation();
  // `isAnonymousLogo` is passed on to the mark, and a caller that leaves it out gets the bank
  // shown by name.
  const { institution, isAnonymousLogo = false } = route.params ?? {};

  // Comes after the hooks, which must run in the same order on each render.
  if (!institution) return <EmptyState icon="bank" text={t('read.idle')} />;

  const { cashLimit, cashDebt, nonCashLimit, nonCashDebt } = institution;
  // The group amounts were given a default when the card was built. The totals may be absent, so
  // they get theirs here.
  const tiles = [
    { key: 'groupLimit', title: 'Grup Limit', subTitle: institution.groupLimit },
    { key: 'groupDebt', title: 'Grup Borç', subTitle: institution.groupDebt },
    { key: 'totalLimit', title: 'Toplam Limit', subTitle: institution.totalLimit ?? NO_AMOUNT },
    { key: 'totalDebt', title: 'Toplam Borç', subTitle: institution.totalDebt ?? NO_AMOUNT },
  ];
  // `?.toString()` keeps a count of 0 as "0" and leaves an absent one undefined.
  const rows = [
    { label: 'Genel Revize Vadesi', value: institution.updateDate },
    { label: 'Geciken Hesap Sayısı', value: institution.delayedAccountCount?.toString() },
    { label: 'Gecikmiş Tutar', value: institution.delayedAmount },
  ];

  return (
    <View style={styles.page}>
      <InstitutionMark bank={bankOf(institution)} uriOf={eftLogoUri} isAnonymous={isAnonymousLogo} variant="page" />
      <InfoCards entries={tiles} />
      <LimitBox
        title="Nakdi Limit"
        limit={cashLimit}
        debt={cashDebt}
        progress={calculateDebtRatio(cashDebt, cashLimit)}
      />
      <LimitBox
        title="Gayri Nakdi Limit"
        limit={nonCashLimit}
        debt={nonCashDebt}
        progress={calculateDebtRatio(nonCashDebt, nonCashLimit)}
      />
      <View style={styles.heading}>
        <SectionHeader title="Finansal Kurum Detayları" />
      </View>
      <DetailRows rows={rows} />
    </View>
  );
}
