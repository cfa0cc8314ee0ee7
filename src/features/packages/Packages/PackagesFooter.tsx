/*
 * Draws a single pressable row that invites the reader to the catalogue. The kind of member
 * decides both the wording and the tab on which the catalogue opens, so the two agree.
 */
import { View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import type { LoginType } from '@/store/authSection';

import { PACKAGE_TAB_INDEX } from '../packageTabs';
import { packagesStyle } from './packagesStyle';

/**
 * The Record type demands a text for each LoginType, so a new kind without one won't compile. The
 * individual text mentions both sorts of package, as that kind of member can switch between the
 * tabs.
 */
const INVITATIONS: Record<LoginType, string> = {
  individual: 'Tüm Bireysel ve Ticari paketleri inceleyin!',
  commercial: 'Ticari paketler ile finansal sağlığınızı artırın!',
};

/** The way to the catalogue. */
export function PackagesFooter({ kind }: { kind: LoginType }) {
  const styles = useThemedStyle(packagesStyle);

  return (
    <TouchableOpacity
      testID="packages-exist-footer"
      style={styles.footer}
      onPress={() => navigate(ScreenNames.Packages, { tabIndex: PACKAGE_TAB_INDEX[kind] })}
    >
      <Icon name="packages" size={32} tintColor="accentText" />
      <Text font="DMSansMedium" style={styles.text}>
        {INVITATIONS[kind]}
      </Text>
      <View style={styles.arrowDisc}>
        <Icon name="upRight" size={24} />
      </View>
    </TouchableOpacity>
  );
}
