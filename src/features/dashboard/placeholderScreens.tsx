/*
 * Holds three simple screens built from the same two local parts, a centred page with an optional
 * title and a text link. Each screen offers the way back through the navigation service, and one
 * also leads on to the phone number form.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Text } from '@/components/Text/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { goBack, navigate } from '@/navigation/navigationService';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';

// Only links lead to these three, which hold little more than the way back.

export function ReportPreview({ route }: ScreenProps<'ReportPreview'>) {
  // The parameters are optional, so the title may be undefined; the page then keeps an empty text
  // above the link.
  return (
    <Placeholder title={route.params?.name}>
      <Link label="Geri dön" onPress={goBack} />
    </Placeholder>
  );
}

export function ReportPurchase() {
  // The phone number form opens from here without any parameters.
  return (
    <Placeholder title="Rapor Satın Al Ekranı">
      <Link label="Login Sonrası Tel No Güncelleme" onPress={() => navigate(ScreenNames.UpdatePhoneNumberFormStep)} />
      <Link label="Geri dön" onPress={goBack} />
    </Placeholder>
  );
}

export function Notification() {
  return (
    <Placeholder>
      <Link label="Geri dön" onPress={goBack} />
    </Placeholder>
  );
}

/**
 * Without a title the empty text still takes part in the column's gap, so the links sit a little
 * below the centre.
 */
function Placeholder({ title, children }: { title?: string; children: ReactNode }) {
  return (
    <SafeAreaView style={styles.page}>
      <Text font="SpaceGroteskSemiBold" variant="lg" align="center">
        {title}
      </Text>
      {children}
    </SafeAreaView>
  );
}

/**
 * The arrow function drops the press event, so goBack is called without arguments.
 */
function Link({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <TouchableOpacity onPress={() => onPress()} style={styles.link}>
      <Text font="DMSansMedium" color="accentText" align="center">
        {label}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * Created after the functions that use it, which works because they read it when they render, once
 * the module has loaded.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', gap: 8, padding: 24 },
  link: { minHeight: 44, justifyContent: 'center' },
});
