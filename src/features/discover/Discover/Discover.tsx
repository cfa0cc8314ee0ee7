/*
 * Lays out the Discover page: the health service cards, the calculator shortcuts and a sideways
 * row of academy articles. The page itself reads no data. The health section and the academy row
 * each call their own hook, so a late or failed reply in one does not hold up the others, and the
 * calculators come from a constant list.
 */
import { View } from 'react-native';

import { ReadState } from '@/components/ReadState/ReadState';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { Strip } from '@/components/Strip/Strip';
import { Text } from '@/components/Text/Text';
import { useResponsive } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { SubHeader } from '../parts/SubHeader';
import { useVeltoraAcademyCms } from '../useVeltoraAcademyCms';
import { CALCULATION_TOOLS } from './calculationTools';
import { CalculationToolsCard } from './CalculationToolsCard';
import { DiscoverIDs } from './DiscoverIDs';
import { discoverStyle } from './discoverStyle';
import { HealthServiceCard } from './HealthServiceCard';
import { useDiscoverPageData } from './useDiscoverPageData';
import { VeltoraAcademyCard } from './VeltoraAcademyCard';

/**
 * Takes its heading from translations and leaves the rest to its sections. As the data hooks sit
 * in the children, a new reply redraws the section concerned and not the whole page.
 */
export function Discover() {
  const styles = useThemedStyle(discoverStyle);
  const { t } = useAppTranslation();

  return (
    <ScreenWrapper screenName={ScreenNames.Discover}>
      <View style={styles.page}>
        <Text role="heading" font="SpaceGroteskSemiBold" variant="xl">
          {t('discover.financialhealth.discover.title')}
        </Text>
        <HealthServices />
        <CalculationToolsCard {...CALCULATION_TOOLS} />
        <AcademyRow />
      </View>
    </ScreenWrapper>
  );
}

/**
 * The first card has a fixed target, while the hook supplies the second card's text and decides at
 * the press where it leads. A failure is shown below the cards rather than in their place, so both
 * can still be pressed.
 */
function HealthServices() {
  const styles = useThemedStyle(discoverStyle);
  const { t, c } = useAppTranslation();
  const { alertDescription, openAlertService, failure } = useDiscoverPageData();

  return (
    <View style={styles.section}>
      <SubHeader text={t('discover.financialhealth.financialhealth.title')} />
      <View style={styles.cards}>
        <HealthServiceCard
          {...DiscoverIDs.cards.healthServiceCard('financialFit')}
          title={t('discover.financialhealth.financialfit.title')}
          description={c('discover.financialhealth.financialfit.title').desc}
          image="discover_graph"
          onPress={() => navigate(ScreenNames.FinancialFitTutorial)}
        />
        <HealthServiceCard
          {...DiscoverIDs.cards.healthServiceCard('alertService')}
          title={t('discover.financialhealth.alertservice.title')}
          description={alertDescription}
          image="discover_ring"
          onPress={openAlertService}
        />
        {failure && <ReadState read={failure} compact />}
      </View>
    </View>
  );
}

/**
 * Shows the articles in a strip, under a header that carries their number and the way to the
 * academy screen.
 */
function AcademyRow() {
  const styles = useThemedStyle(discoverStyle);
  const { spacing } = useResponsive();
  const { t } = useAppTranslation();
  const { contents } = useVeltoraAcademyCms();
  // Comes after the hooks, which React needs to run in the same order at each render. With no
  // articles the header goes too, so no empty section is left behind.
  if (contents.length === 0) return null;

  // The strip's keys come from the article's own index field, while the card identifiers use its
  // position in the row. The two indexes are different values, even where their numbers agree.
  return (
    <View style={styles.section}>
      <SubHeader
        {...DiscoverIDs.buttons.allVeltoraAcademy}
        text={t('veltoraacademy.title')}
        navigateToPage={ScreenNames.VeltoraAcademy}
        itemCount={contents.length}
      />
      <Strip
        data={contents}
        gap={spacing(12)}
        keyExtractor={({ index }) => String(index)}
        renderItem={({ item, index }) => (
          <VeltoraAcademyCard item={item} {...DiscoverIDs.cards.veltoraAcademyCard(index)} />
        )}
      />
    </View>
  );
}
