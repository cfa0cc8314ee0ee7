/*
 * Draws one institution of the commercial limits as a bank card, with its total limit, its total
 * debt and a bar for the ratio between them. The caller decides through its props whether the logo
 * is anonymous and whether the card can be opened. A card that opens passes the whole institution
 * on to the detail screen, so that screen receives the data along with the navigation.
 */
import { View } from 'react-native';

import { CardFigure } from '@/components/CardFigure/CardFigure';
import { ProgressBar } from '@/components/ProgressBar/ProgressBar';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { eftLogoUri } from '@/services/pictureUris';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { BankCard, bankCardIds } from '../parts/BankCard';
import { compassStyle } from '../parts/compassStyle';
import { InstitutionMark } from '../parts/InstitutionMark';
import { useDetailTitle } from '../productKinds';
import { bankOf, type CommercialInstitution } from './commercialInstitutions';

interface CardInfoCommercialProps {
  institution: CommercialInstitution;
  /** Its place in the list. */
  elementKey: number;
  lastUpdated: string;
  /**
   * Used twice: for the mark on this card and as a parameter of the detail screen, which keeps the
   * choice the same after navigation.
   */
  isAnonymousLogo: boolean;
  /** A group has no page of its own. */
  navigationEnabled: boolean;
}

export function CardInfoCommercial({
  institution,
  elementKey,
  lastUpdated,
  isAnonymousLogo,
  navigationEnabled,
}: CardInfoCommercialProps) {
  const styles = useThemedStyle(compassStyle);
  const { t } = useAppTranslation();
  // The element ids are built from the place in the list, so two cards of one list need different
  // `elementKey` values.
  const ids = bankCardIds(useDetailTitle('card'), elementKey);
  // Handed to the card only if `navigationEnabled` is set; otherwise `onPress` is undefined.
  const open = () => navigate(ScreenNames.FinancialInstitutionDetail, { institution, isAnonymousLogo });

  // A total that is empty shows as '-', while the bar takes `debtRatio` as it comes, with no
  // fallback here.
  return (
    <BankCard
      ground="midnightWaveGradient"
      mark={<InstitutionMark bank={bankOf(institution)} uriOf={eftLogoUri} isAnonymous={isAnonymousLogo} />}
      reportedOn={lastUpdated}
      ids={ids}
      onPress={navigationEnabled ? open : undefined}
    >
      <View style={styles.row}>
        <CardFigure
          size="lg"
          label={t('common.totallimit')}
          value={institution.totalLimit || '-'}
          ids={ids.totalLimit}
        />
        <CardFigure
          size="lg"
          align="right"
          label={t('common.totaldebt')}
          value={institution.totalDebt || '-'}
          ids={ids.totalDebt}
        />
      </View>
      <ProgressBar aria-hidden progress={institution.debtRatio} />
    </BankCard>
  );
}
