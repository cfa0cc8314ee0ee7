/*
 * Lays a modal sheet over the app with the pushed message and two answers. The hook supplies the
 * message, its reference code and `answer`, to which approval passes true and refusal false.
 * Closing requests of the layer are ignored, so the state behind the hook decides when the sheet
 * goes.
 */
import { Fragment, useEffect } from 'react';
import { Keyboard, ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button } from '@/components/Button/Button';
import { Icon } from '@/components/Icon/Icon';
import { IconDisc } from '@/components/IconDisc/IconDisc';
import { Layer } from '@/components/Layer/Layer';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

import { authorizationModalStyle } from './authorizationModalStyle';
import { useAuthorizationModal } from './useAuthorizationModal';

/**
 * Shown as the heading and also read out as the name of the dialog, so both stay the same.
 */
const TITLE = 'Mobil Bildirim Onayı';

/** Only an answer or the end of its time closes the sheet. */
const stayOpen = () => {};

/** Asks the member to approve a transaction that was pushed to this device. */
export function AuthorizationModal() {
  const styles = useThemedStyle(authorizationModalStyle);
  const { message, referenceCode, answer } = useAuthorizationModal();

  // Runs once when the sheet appears, so a keyboard left open by the page below does not cover the
  // answers.
  useEffect(() => Keyboard.dismiss(), []);

  return (
    <Layer isModal staysOnTop onRequestClose={stayOpen}>
      <SafeAreaView role="dialog" aria-modal aria-label={TITLE} tabIndex={-1} style={styles.sheet}>
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.air} />
          <IconDisc>
            <Icon name="shieldSecurity" size={40} tintColor="secondaryText" />
          </IconDisc>
          <Text role="heading" font="SpaceGroteskBold" variant="xl" align="center" style={styles.title}>
            {TITLE}
          </Text>
          <Text variant="md" align="center" style={styles.message}>
            {withMarkedCode(message ?? '', referenceCode)}
          </Text>
        </ScrollView>
        <View style={styles.answers}>
          <Button commits title="Onayla" onPress={() => answer(true)} />
          <Button commits title="İptal" variant="text" underlined onPress={() => answer(false)} />
        </View>
      </SafeAreaView>
    </Layer>
  );
}

/** The whole message, since the member approves what is shown. A code that the message lacks follows it. */
function withMarkedCode(message: string, code: string | null) {
  // A null or an empty code marks nothing; splitting by an empty string would cut the message into
  // single characters.
  if (!code) return message;
  // "500 TL ödeme" with A1 becomes "500 TL ödeme " and an empty piece, which puts the code at the
  // end. An empty message gives two empty pieces, so the code stands alone without a leading
  // space.
  const pieces = message.includes(code) ? message.split(code) : [message && `${message} `, ''];
  // Splitting removes the code, so it is put back before each piece but the first: two occurrences
  // make three pieces and two marked codes.
  return pieces.map((piece, index) => (
    <Fragment key={index}>
      {index > 0 && <Text font="DMSansBold">{`"${code}"`}</Text>}
      {piece}
    </Fragment>
  ));
}
