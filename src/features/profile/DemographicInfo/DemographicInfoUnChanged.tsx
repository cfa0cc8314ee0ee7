/*
 * Draws a bottom sheet with an orange warning and one button, for a submit that has nothing to
 * save. The caller owns the sheet's control and opens it, while the button here closes it through
 * the same control.
 */
import { View } from 'react-native';

import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import type { SheetControl } from '@/components/BottomSheet/useSheet';
import { fixedID } from '@/components/elementIds/elementIds';
import { InfoBox } from '@/components/InfoBox/InfoBox';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

export function DemographicInfoUnChanged({ sheet }: { sheet: SheetControl }) {
  const { t, c } = useAppTranslation();
  // Title and text come from one content entry, so they change together; the button's label is a
  // translation of its own.
  const { value, desc } = c('common.noselectioncontrol');

  return (
    <CommonBottomSheetModal {...fixedID('demographic-info-false')} sheet={sheet} showCrossBackground>
      <View {...fixedID('regular-report-not-exists_container')}>
        <InfoBox
          iconName="warning"
          iconColor="orange"
          backgroundColor="orange"
          title={value}
          subTitle={desc}
          buttonTitle={t('common.okey.button')}
          onPress={sheet.close}
          ids={{ button: fixedID('packages-button') }}
        />
      </View>
    </CommonBottomSheetModal>
  );
}
