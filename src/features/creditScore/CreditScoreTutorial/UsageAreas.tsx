import { useRef, useState } from 'react';
import { View } from 'react-native';

import { CommonBottomSheetModal, type BottomSheetHandle } from '@/components/BottomSheet/CommonBottomSheetModal';
import { SheetMessage } from '@/components/BottomSheet/SheetMessage';
import { Icon } from '@/components/Icon/Icon';
import { useBlur } from '@/components/screenHooks/useBlur';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';

import { RISK_TUTORIAL_CONST } from '../riskTutorialConst';
import { CreditScoreTutorialIDs as IDs } from './CreditScoreTutorialIDs';
import { creditScoreTutorialStyle } from './creditScoreTutorialStyle';

export function UsageAreas() {
  const styles = useThemedStyle(creditScoreTutorialStyle);
  const sheet = useRef<BottomSheetHandle>(null);
  // Stays after the sheet has been closed, so that it is not emptied on its way out.
  const [shown, setShown] = useState(RISK_TUTORIAL_CONST.usageArea[0]);
  useBlur(() => sheet.current?.close());

  function show(area: typeof shown) {
    setShown(area);
    sheet.current?.open();
  }

  return (
    <View>
      <Text role="heading" font="SpaceGroteskSemiBold" variant="lg" {...IDs.usageTitle('title')}>
        Kullanım Alanları
      </Text>
      <View style={styles.tiles} {...IDs.usageArea('list')}>
        {RISK_TUTORIAL_CONST.usageArea.map((area, index) => (
          <TouchableOpacity key={area.title} onPress={() => show(area)} style={styles.tile} {...IDs.usageItem(index)}>
            <Icon name={area.icon} size={24} tintColor="accentText" {...IDs.usageItemIcon(index)} />
            <Text font="DMSansMedium" {...IDs.usageItemText(index)}>
              {area.title}
            </Text>
          </TouchableOpacity>
        ))}
      </View>

      <CommonBottomSheetModal ref={sheet} {...IDs.bottomSheet('container')}>
        <SheetMessage
          iconName={shown?.icon}
          title={shown?.title}
          text={shown?.description}
          ids={{
            icon: IDs.bottomSheetIcon('icon'),
            title: IDs.bottomSheetTitle('title'),
            text: IDs.bottomSheetDesc('desc'),
          }}
        />
      </CommonBottomSheetModal>
    </View>
  );
}
