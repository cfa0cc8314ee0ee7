/*
 * Shows a company how its application runs and where it can go from here. The stages come from a
 * fixed list and are drawn by CardStepper, together with an explaining text and a footer of three
 * buttons. The page sends no request and keeps no state of its own; the buttons just navigate.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { StepLayout } from '@/components/StepLayout/StepLayout';
import { useResponsive } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { BusinessRegisterStepperCardList } from '@/features/auth/constants';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { CardStepper } from './CardStepper';
import { RegisterBusinessIDs } from './RegisterBusinessIDs';
import { registerBusinessStyle } from './registerBusinessStyle';

/** A company applies at its bank: this page tells how. */
export function RegisterBusiness() {
  const { t } = useAppTranslation();
  const { spacing } = useResponsive();
  const styles = useThemedStyle(registerBusinessStyle);

  // The footer goes to StepLayout as a property and not among its children, so the layout decides
  // where the buttons stand while the cards remain its content.
  const footer = (
    <View style={styles.buttons}>
      <Button
        title={t('common.commercialsolutions.button')}
        onPress={() => navigate(ScreenNames.CommercialSolution)}
        {...RegisterBusinessIDs.commercialSolutionsButton}
      />
      <Button
        variant="outline"
        title={t('common.commercialpackages.button')}
        onPress={() => navigate(ScreenNames.Packages)}
        {...RegisterBusinessIDs.commercialPackagesButton}
      />
      <Button
        variant="text"
        title={t('common.homepage.link')}
        underlined
        onPress={() => navigate(ScreenNames.BottomNavigation)}
        {...RegisterBusinessIDs.homepageButton}
      />
    </View>
  );

  // The form step puts its error line into notice; this page has no message to place there and
  // passes false.
  return (
    <Container ph={spacing(24)}>
      <StepLayout
        explanation={t('register.commercial.explanation.1')}
        explanationIds={RegisterBusinessIDs.descriptionTitle}
        notice={false}
        footer={footer}
      >
        <CardStepper list={BusinessRegisterStepperCardList} />
      </StepLayout>
    </Container>
  );
}
