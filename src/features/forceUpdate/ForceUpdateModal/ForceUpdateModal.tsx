/*
 * Draws the request to update from the store's `forceUpdate` state, and nothing at all while
 * `visible` is false. Once it turns true, the component mounts the sheet and an effect opens it.
 * The button hands the stored link to `openUpdateTarget` and leaves the sheet as it is. Should the
 * sheet close all the same, `hideForceUpdate` is dispatched so that the store hears of it.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import { useSheet } from '@/components/BottomSheet/useSheet';
import { Button } from '@/components/Button/Button';
import { fixedID } from '@/components/elementIds/elementIds';
import { Picture } from '@/components/Picture/Picture';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { hideForceUpdate } from '@/store/forceUpdateSection';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { openUpdateTarget } from '../openUpdateTarget';
import { forceUpdateModalStyle } from './forceUpdateModalStyle';

/**
 * Each line is also its own React key, so no two may be alike.
 */
const HEADLINE = ['Daha Hızlı,', 'Daha Güçlü, ', 'Daha İyi  🚀'];

/** The request to update as a sheet, which the member cannot close. */
export function ForceUpdateModal() {
  const dispatch = useAppDispatch();
  const { visible, message, link } = useAppSelector(state => state.forceUpdate);
  const styles = useThemedStyle(forceUpdateModalStyle);
  const sheet = useSheet();

  // An effect runs after the render that mounts the sheet, so there is something to open by then.
  useEffect(() => {
    if (visible) sheet.open();
  }, [visible, sheet]);

  // Must stay below the hooks, which have to run in the same order whether or not the sheet is
  // shown.
  if (!visible) return null;
  return (
    <CommonBottomSheetModal
      sheet={sheet}
      noClosable
      noCross
      disableBackdropPress
      disableSessionControl
      enableContentPanningGesture={false}
      {...fixedID('forceUpdateModal')}
      onClose={() => dispatch(hideForceUpdate())}
    >
      <View style={styles.content}>
        <View style={styles.card}>
          {HEADLINE.map(line => (
            <Text key={line} font="SpaceGroteskBold" variant="xl" color="primary" style={styles.headline}>
              {line}
            </Text>
          ))}
          <Picture name="forceUpdateImage" resizeMode="contain" style={styles.picture} />
        </View>
        <Text font="DMSansSemiBold" variant="md" style={styles.lead}>
          Yeni özellikler ve iyileştirmeler hazır
        </Text>
        <View style={styles.bullet}>
          <View style={styles.dot} />
          <Text style={styles.message}>{message}</Text>
        </View>
        <Button
          title="Güncelle"
          testID="forceUpdateUpdateButton"
          customStyle={styles.button}
          onPress={() => openUpdateTarget(link)}
        />
      </View>
    </CommonBottomSheetModal>
  );
}
