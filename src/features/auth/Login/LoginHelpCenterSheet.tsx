import { useImperativeHandle, useRef, type Ref } from 'react';
import { Keyboard, View } from 'react-native';

import { CommonBottomSheetModal, type BottomSheetHandle } from '@/components/BottomSheet/CommonBottomSheetModal';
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

export type HelpCenterHandle = Pick<BottomSheetHandle, 'open' | 'close'>;

interface LoginHelpCenterSheetProps {
  ref: Ref<HelpCenterHandle>;
  memberType: keyof typeof USER_TYPE;
  /** Who is asking, when that need not be typed again. */
  identity?: { tckn?: string; vkn?: string };
  flowType?: string;
  showForgotMe?: boolean;
  onPressForgetMe?: () => void;
}

/** The alert waits until the sheet has gone. */
const CLOSING_MS = 250;

export function LoginHelpCenterSheet({
  ref,
  memberType,
  identity,
  flowType = 'LOGIN_LINK',
  showForgotMe = false,
  onPressForgetMe,
}: LoginHelpCenterSheetProps) {
  const { t } = useAppTranslation();
  const styles = useThemedStyle(loginHelpCenterSheetStyle);
  const sheet = useRef<BottomSheetHandle>(null);
  const close = () => sheet.current?.close();

  useImperativeHandle(ref, () => ({
    open() {
      Keyboard.dismiss();
      sheet.current?.open();
    },
    close,
  }));

  function updatePhone() {
    close();
    navigate(ScreenNames.UpdatePhoneNumberHelpCenterFormStep, {
      memberType,
      flowType,
      ...(identity && { identity, hideIdentityFields: true }),
    });
  }

  function call() {
    close();
    setTimeout(confirmCallCenterCall, CLOSING_MS);
  }

  function forgetMe() {
    close();
    onPressForgetMe?.();
  }

  return (
    <CommonBottomSheetModal ref={sheet} snapPoints={['50%']} disableSessionControl>
      <View style={styles.content}>
        <Text font="SpaceGroteskSemiBold" variant="xl" align="center" role="heading" customStyle={styles.title}>
          {t('common.helpcenter')}
        </Text>
        <HelpRow icon="phone" title={t('common.newphone.title')} onPress={updatePhone} />
        <HelpRow icon="headPhone" title={t('helpcontactus.customerservicecenter')} onPress={call} />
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
