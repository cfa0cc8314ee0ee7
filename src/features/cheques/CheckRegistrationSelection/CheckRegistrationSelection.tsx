/*
 * Offers the choice between registering a cheque and cancelling a registration, either as a page
 * or as a part of a host. A press clears the cheque held in the store, then looks at whether the
 * user is known: known ones go to the scanner with the chosen purpose, others to the identity
 * steps.
 */
import { StyleSheet, View } from 'react-native';

import { Explanation } from '@/components/Explanation/Explanation';
import { Icon } from '@/components/Icon/Icon';
import { MENU_ICON_BLUE } from '@/components/MenuItem/menuItemStyle';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { TRANSACTION_TYPE, type ScanPurpose } from '../chequeCodes';
import { clearSelectedCheck } from '../kkckSection';

/**
 * The rows appear in this order, and `purpose` is also the React key, so two entries must not
 * share one. `as const` keeps the icon names as literals rather than plain strings.
 */
const OPTIONS = [
  { icon: 'archive', label: 'Yeni Çek Kaydı', purpose: TRANSACTION_TYPE.QR_CHECK_REGISTRATION },
  { icon: 'cancelMark', label: 'Çek Kaydı İptali', purpose: TRANSACTION_TYPE.QR_CHECK_CANCEL },
] as const;

/** The choice as a page of its own. */
export function CheckRegistrationSelection() {
  return (
    <View style={useThemedStyle(selectionStyle).page}>
      <RegistrationChoice />
    </View>
  );
}

/** Also the last of a visitor's steps. The side margins are its host's. */
export function RegistrationChoice() {
  const styles = useThemedStyle(selectionStyle);
  const dispatch = useAppDispatch();
  // Either a login or a visitor's identity is enough. The identity is held from the moment the
  // identity form is sent, before the server has replied.
  const isKnown = useAppSelector(({ auth, kkck }) => auth.isAuthenticated || kkck.nonRegisteredUserInfo !== null);

  function onSelect(transactionType: ScanPurpose) {
    // A link may have led here from a cheque that was chosen before. Any cheque can be scanned now.
    dispatch(clearSelectedCheck());
    // Only the scanner receives the purpose. On the other branch it is dropped, so the visitor
    // picks again when this choice returns as their last step.
    if (isKnown) navigate(ScreenNames.QRCodeScanner, { transactionType });
    else navigate(ScreenNames.CheckRegistrationNonLoginSteps);
  }

  return (
    <>
      <Explanation font="DMSansMedium" style={styles.question}>
        Lütfen gerçekleştirmek istediğiniz işlemi seçin.
      </Explanation>
      {OPTIONS.map(({ icon, label, purpose }, index) => (
        <TouchableOpacity
          key={purpose}
          onPress={() => onSelect(purpose)}
          style={[styles.row, index > 0 && styles.ruled]}
        >
          <Icon name={icon} size={24} tintColor={MENU_ICON_BLUE} />
          <Text font="DMSansMedium" variant="md" style={styles.label}>
            {label}
          </Text>
          <Icon name="arrowRight" size={24} />
        </TouchableOpacity>
      ))}
    </>
  );
}

const selectionStyle = ({ colors }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    page: { flex: 1, paddingHorizontal: spacing(24) },
    question: { marginTop: spacing(8), marginBottom: spacing(12) },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing(16), paddingVertical: spacing(20) },
    ruled: { borderTopWidth: 1, borderTopColor: colors.borderColor },
    label: { flex: 1 },
  });
