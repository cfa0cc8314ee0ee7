import { StyleSheet, View } from 'react-native';

import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import type { SheetControl } from '@/components/BottomSheet/useSheet';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { RadioButton } from '@/components/RadioButton/RadioButton';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { hasUsesLeft } from '../offeredOptions';
import type { UsablePackage } from '../paymentTypes';

interface ChangePackageModalProps {
  sheet: SheetControl;
  packages: UsablePackage[];
  selectedPackage?: UsablePackage;
  setSelectedPackage: (picked: UsablePackage) => void;
}

/** Lets the member pick which of their packages pays. */
export function ChangePackageModal({ sheet, packages, selectedPackage, setSelectedPackage }: ChangePackageModalProps) {
  const styles = useThemedStyle(changePackageModalStyle);
  const screen = useScreenPart();

  function pick(picked: UsablePackage) {
    setSelectedPackage(picked);
    sheet.close();
  }

  return (
    <CommonBottomSheetModal sheet={sheet}>
      <View style={styles.heading}>
        <Text
          {...ElementIDs.text(screen, 'packageChangeModalTitle')}
          role="heading"
          font="SpaceGroteskBold"
          variant="xl"
          align="center"
        >
          Paket Seçimi
        </Text>
        <Text
          {...ElementIDs.text(screen, 'packageChangeModalExplanation')}
          font="DMSansMedium"
          variant="md"
          align="center"
          numberOfLines={2}
        >
          {'Lütfen işlem yapmak istediğinizi \npaketi seçiniz'}
        </Text>
      </View>
      {packages.map(owned => {
        const isSelected = selectedPackage !== undefined && owned.packageSaleId === selectedPackage.packageSaleId;
        return (
          <TouchableOpacity
            key={owned.packageSaleId}
            {...ElementIDs.button(screen, 'changePackageBtn')}
            accessibilityRole="radio"
            aria-checked={isSelected}
            disabled={!hasUsesLeft(owned)}
            onPress={() => pick(owned)}
            style={styles.row}
          >
            <ChangePackageInfoCard owned={owned} screen={screen} />
            <RadioButton selected={isSelected} customStyle={!hasUsesLeft(owned) && styles.spentMark} />
          </TouchableOpacity>
        );
      })}
    </CommonBottomSheetModal>
  );
}

function ChangePackageInfoCard({ owned, screen }: { owned: UsablePackage; screen: string }) {
  const { t } = useAppTranslation();
  const styles = useThemedStyle(changePackageModalStyle);
  const line = (name: string) => ({ ...ElementIDs.text(screen, name), font: 'DMSansMedium' }) as const;

  return (
    <View style={styles.info}>
      <Text {...line('packageTitle')} variant="md" color={hasUsesLeft(owned) ? 'primaryText' : 'body500'}>
        {owned.productName}
      </Text>
      <Text {...line('remainingdate')} color="body500">
        {`${t('packages.remainingusage')} :  ${owned.remainingUsageCount ?? ''} Adet`}
      </Text>
      <Text {...line('expireDate')} color="body500">
        {`${t('common.packageenddate.title')} : ${owned.endDate ?? ''}`}
      </Text>
    </View>
  );
}

const changePackageModalStyle = ({ colors }: AppTheme, { spacing }: ResponsiveHelpers) => {
  const overLine = { marginHorizontal: spacing(16), borderBottomWidth: 1, borderBottomColor: colors.borderColor };

  return StyleSheet.create({
    heading: { ...overLine, gap: spacing(8), paddingBottom: spacing(20) },
    row: { ...overLine, flexDirection: 'row', alignItems: 'center', gap: spacing(16), paddingVertical: spacing(16) },
    info: { flex: 1, gap: spacing(4) },
    spentMark: { backgroundColor: colors.body200 },
  });
};
