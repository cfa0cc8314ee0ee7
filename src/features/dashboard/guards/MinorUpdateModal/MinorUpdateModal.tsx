/*
 * Draws the content of the notice about a minor update: a banner, a heading, a list of changes and
 * two buttons. It keeps no state and closes nothing itself, so both presses go straight to the
 * owner's callbacks. Texts come from the translations, and the banner's picture from the same
 * content entry as its slogan.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button/Button';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { RemoteSvg } from '@/components/RemoteSvg/RemoteSvg';
import { Text } from '@/components/Text/Text';
import { useResponsive } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { storageUri } from '@/services/pictureUris';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { minorUpdateModalStyle } from './minorUpdateModalStyle';

/**
 * Used twice: `t` gives the slogan, and `c` gives the entry that carries the image.
 */
const TITLE = 'forceupdate.minorupdate.title';
/**
 * The position of a key becomes part of its element ID: the first is `minor_update_list_item_0`.
 * Reordering the list therefore moves the IDs to other texts.
 */
const CHANGES = ['forceupdate.minorupdate.1', 'forceupdate.minorupdate.2', 'forceupdate.minorupdate.3'];

interface MinorUpdateModalProps {
  onUpdate: () => void;
  onLater: () => void;
}

export function MinorUpdateModal({ onUpdate, onLater }: MinorUpdateModalProps) {
  const styles = useThemedStyle(minorUpdateModalStyle);
  const { responsiveHeight } = useResponsive();
  const { t, c } = useAppTranslation();
  // Goes into each element ID built below, which ties the IDs to the screen that shows this
  // content.
  const screen = useScreenPart();
  // May be empty; the picture's box is then left out whole and the banner holds the slogan alone.
  // When there is one, its width of 108 and height of 155 both pass through `responsiveHeight`, so
  // that they follow the same measure.
  const { image } = c(TITLE);

  return (
    <View style={styles.content}>
      <View style={styles.banner}>
        <Text
          {...ElementIDs.text(screen, 'minor_update_banner')}
          font="SpaceGroteskBold"
          variant="xl"
          color="accentText"
          style={styles.slogan}
        >
          {t(TITLE)}
        </Text>
        {image ? (
          <View style={styles.picture}>
            <RemoteSvg uri={storageUri(image)} width={responsiveHeight(108)} height={responsiveHeight(155)} />
          </View>
        ) : null}
      </View>
      <Text
        {...ElementIDs.text(screen, 'minor_update_title')}
        role="heading"
        font="SpaceGroteskSemiBold"
        variant="lg"
        align="center"
      >
        {t('forceupdate.minorupdate.text')}
      </Text>
      <View style={styles.changes}>
        {CHANGES.map((key, index) => (
          <View key={key} style={styles.change}>
            <View style={styles.dot} />
            <Text {...ElementIDs.text(screen, `minor_update_list_item_${index}`)} font="DMSansMedium">
              {t(key)}
            </Text>
          </View>
        ))}
      </View>
      <View style={styles.buttons}>
        <Button
          {...ElementIDs.button(screen, 'minor_update_button')}
          title={t('common.update.button')}
          onPress={onUpdate}
        />
        <Button
          {...ElementIDs.button(screen, 'minor_update_button_update_later')}
          variant="text"
          title={t('common.later.link')}
          onPress={onLater}
          underlined
        />
      </View>
    </View>
  );
}
