import { View } from 'react-native';

import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import type { SheetControl } from '@/components/BottomSheet/useSheet';
import { Icon, type IconName } from '@/components/Icon/Icon';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { confirmCallCenterCall } from '../confirmCallCenterCall';
import type { USER_TYPE } from '../constants';
import { loginHelpCenterSheetStyle } from './loginHelpCenterSheetStyle';

interface LoginHelpCenterSheetProps {
  sheet: SheetControl;
  memberType: keyof typeof USER_TYPE;
  /** Who is asking, when that need not be typed again. */
  identity?: { tckn?: string; vkn?: string };
  flowType?: string;
  showForgotMe?: boolean;
  onPressForgetMe?: () => void;
}

export function LoginHelpCenterSheet({
  sheet,
  memberType,
  identity,
  flowType = 'LOGIN_LINK',
  showForgotMe = false,
  onPressForgetMe,
}: LoginHelpCenterSheetProps) {
  const { t } = useAppTranslation();
  const styles = useThemedStyle(loginHelpCenterSheetStyle);

  function updatePhone() {
    sheet.close();
    navigate(ScreenNames.UpdatePhoneNumberHelpCenterFormStep, {
      memberType,
      flowType,
      ...(identity && { identity, hideIdentityFields: true }),
    });
  }

  function forgetMe() {
    sheet.close();
    onPressForgetMe?.();
  }

  return (
    <CommonBottomSheetModal sheet={sheet} snapPoints={['50%']} disableSessionControl>
      <View style={styles.content}>
        <Text font="SpaceGroteskSemiBold" variant="xl" align="center" role="heading" customStyle={styles.title}>
          {t('common.helpcenter')}
        </Text>
        <HelpRow icon="phone" title={t('common.newphone.title')} onPress={updatePhone} />
        <HelpRow
          icon="headPhone"
          title={t('helpcontactus.customerservicecenter')}
          onPress={() => sheet.closeThen(confirmCallCenterCall)}
        />
        {showForgotMe && <HelpRow icon="profileForgot" title="Beni Unut" onPress={forgetMe} />}
      </View>
    </CommonBottomSheetModal>
  );
}

function HelpRow({ icon, title, onPress }: { icon: IconName; title: string; onPress: () => void }) {
  const styles = useThemedStyle(loginHelpCenterSheetStyle);
  return (
    <TouchableOpacity onPress={onPress} style={styles.row}>
      <View style={styles.iconBox}>
        <Icon name={icon} size={24} tintColor="accentText" />
      </View>
      <Text font="DMSansMedium" variant="md" customStyle={styles.rowTitle}>
        {title}
      </Text>
      <Icon name="arrowRight" size={20} tintColor="body500" />
    </TouchableOpacity>
  );
}
