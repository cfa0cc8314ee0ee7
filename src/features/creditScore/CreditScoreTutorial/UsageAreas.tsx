/*
 * Shows the usage areas as a wrapping grid of tiles and explains the pressed one in a sheet. One
 * sheet serves all the tiles: a press opens it with the area as its subject, and NoticeSheet takes
 * the icon, title and description from that subject.
 */
import { View } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { Icon } from '@/components/Icon/Icon';
import { NoticeSheet } from '@/components/NoticeSheet/NoticeSheet';
import { useBlur } from '@/components/screenHooks/useBlur';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';

import { RISK_TUTORIAL_CONST } from '../riskTutorialConst';
import { CreditScoreTutorialIDs as IDs } from './CreditScoreTutorialIDs';
import { creditScoreTutorialStyle } from './creditScoreTutorialStyle';

export function UsageAreas() {
  const styles = useThemedStyle(creditScoreTutorialStyle);
  // The subject's type is taken from the constant's own entries, so a field renamed there shows up
  // here as a type error.
  const sheet = useSheet<(typeof RISK_TUTORIAL_CONST.usageArea)[number]>();
  // Hands over close so that the sheet does not stay open once the screen has lost focus.
  useBlur(sheet.close);

  // The subject is read with ?. because there is none before the first press. Tiles are keyed by
  // title, so two areas must not share one.
  return (
    <View>
      <Text role="heading" font="SpaceGroteskSemiBold" variant="lg" {...IDs.usageTitle('title')}>
        Kullanım Alanları
      </Text>
      <View style={styles.tiles} {...IDs.usageArea('list')}>
        {RISK_TUTORIAL_CONST.usageArea.map((area, index) => (
          <TouchableOpacity
            key={area.title}
            onPress={() => sheet.open(area)}
            style={styles.tile}
            {...IDs.usageItem(index)}
          >
            <Icon name={area.icon} size={24} tintColor="accentText" {...IDs.usageItemIcon(index)} />
            <Text font="DMSansMedium" {...IDs.usageItemText(index)}>
              {area.title}
            </Text>
          </TouchableOpacity>
        ))}
      </View>

      <NoticeSheet
        sheet={sheet}
        iconName={sheet.subject?.icon}
        backgroundColor="primary"
        title={sheet.subject?.title}
        subTitle={sheet.subject?.description}
        subTitleSize="md"
        ids={{
          icon: IDs.bottomSheetIcon('icon'),
          title: IDs.bottomSheetTitle('title'),
          subTitle: IDs.bottomSheetDesc('desc'),
        }}
        {...IDs.bottomSheet('container')}
      />
    </View>
  );
}
