import { View } from 'react-native';

import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import { Button } from '@/components/Button/Button';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { SlidePager } from '@/components/SlidePager/SlidePager';
import { Text } from '@/components/Text/Text';
import { useResponsive } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { cardStyle } from '../parts/cardStyle';
import { Heading } from '../parts/Heading';
import { useElementIds } from '../parts/useElementIds';
import { kkckTutorialStep, useKKCKTutorial } from './useKKCKTutorial';

type Rules = ReturnType<typeof useKKCKTutorial>;

const SCREEN = 'StepperBottomSheetModal';

const IDs = {
  sheet: ElementIDs.modal(SCREEN, 'sheet_container'),
  heading: ElementIDs.text(SCREEN, 'bottomSheet_header_title_title'),
  title: ElementIDs.text(SCREEN, 'header_title_title'),
  description: ElementIDs.text(SCREEN, 'bottomSheet_desc_desc'),
  button: ElementIDs.button(SCREEN, 'bottom_btn_next'),
  buttonTitle: ElementIDs.text(SCREEN, 'bottomSheet_button_title_title'),
};

/** Tells in three slides which cheques should not be accepted. Heading and button stand still while they pass. */
export function StepperBottomSheetModal({ sheet, isLast, handleNext, ...slides }: Rules) {
  const { spacing } = useResponsive();
  const { t } = useAppTranslation();

  return (
    <CommonBottomSheetModal
      sheet={sheet}
      snapPoints={['50%']}
      hasStepper
      currentStep={slides.currentStep}
      totalSteps={kkckTutorialStep.length}
      {...IDs.sheet}
    >
      <Text role="heading" font="DMSansMedium" variant="md" align="center" {...IDs.heading}>
        {t('financialreports.whichchecksshouldnotaccepted')}
      </Text>
      <Slides {...slides} />
      <View style={{ paddingHorizontal: spacing(16) }}>
        <Button
          title={isLast ? 'Kapat' : t('financialreports.next')}
          onPress={handleNext}
          titleIds={IDs.buttonTitle}
          {...IDs.button}
        />
      </View>
    </CommonBottomSheetModal>
  );
}

function Slides({
  list,
  slideWidth,
  currentStep,
  onScroll,
}: Pick<Rules, 'list' | 'slideWidth' | 'currentStep' | 'onScroll'>) {
  const styles = useThemedStyle(cardStyle);
  const { spacing } = useResponsive();
  const { t, c } = useAppTranslation();
  const ids = useElementIds();

  return (
    <SlidePager
      ref={list}
      slideWidth={slideWidth}
      tabIndex={0}
      onScroll={onScroll}
      style={{ marginVertical: spacing(16) }}
      {...ids.list('Checklist')}
    >
      {kkckTutorialStep.map((key, index) => (
        <View key={key} aria-hidden={index !== currentStep} style={[styles.sheet, { width: slideWidth }]}>
          <Heading variant="xl" color="accentText" align="center" {...IDs.title}>
            {t(key)}
          </Heading>
          <Text style={styles.paragraph} {...IDs.description}>
            {c(key).desc}
          </Text>
        </View>
      ))}
    </SlidePager>
  );
}
