/*
 * Lets a member allow or forbid contact for each channel. `useCommunicationPrefs` holds the
 * consents and the sheet shown on leaving; the switches report to `choose`. The footer button and
 * the sheet share one `save`, so both ways of saving behave alike.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button/Button';
import { fixedID } from '@/components/elementIds/elementIds';
import { UnsavedChangesSheet } from '@/components/NoticeSheet/UnsavedChangesSheet';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { ReadState } from '@/components/ReadState/ReadState';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { Switch } from '@/components/Switch/Switch';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { PageHeading, PageIntro, ProfilePage } from '../parts/ProfilePage';
import { settingRowStyle } from '../parts/settingRowStyle';
import { CHANNELS, useCommunicationPrefs } from './useCommunicationPrefs';

export function ContactPermissions() {
  const styles = useThemedStyle(settingRowStyle);
  const { t, c } = useAppTranslation();
  const { read, prefs, leaveSheet, choose, save } = useCommunicationPrefs();
  // The button stays in place while there are no consents to show, and a press then reads them
  // again.
  const footer = (
    <PageFooter>
      <Button commits title={t('common.save.button')} onPress={save} />
    </PageFooter>
  );

  // Switches appear only when `prefs` exists, so a consent that was not read is never shown as on
  // or off. The visible label is hidden from screen readers because the switch carries the same
  // text. The switch ids include the place in `CHANNELS`, as in "telefon_switch_2", so reordering
  // the channels changes them.
  return (
    <ScreenWrapper screenName={ScreenNames.ContactPermissions} stickyFooterComponent={footer}>
      <ProfilePage>
        <PageIntro>{c('settings.communicationpermissions.communicationpermissions.title').desc}</PageIntro>
        <PageHeading>{t('settings.communicationpermissions.notificationchannels.title')}</PageHeading>
        {prefs ? (
          <View style={styles.rows}>
            {CHANNELS.map(({ name, label }, index) => (
              <View key={name} style={styles.row}>
                <Text aria-hidden font="DMSansMedium" variant="md" style={styles.label}>
                  {t(label)}
                </Text>
                <Switch
                  {...fixedID(`${name}_switch_${index}`)}
                  aria-label={t(label)}
                  value={prefs[name]}
                  onValueChange={isAllowed => choose(name, isAllowed)}
                />
              </View>
            ))}
          </View>
        ) : (
          <ReadState read={read} compact />
        )}
      </ProfilePage>

      <UnsavedChangesSheet sheet={leaveSheet} onSave={save} />
    </ScreenWrapper>
  );
}
