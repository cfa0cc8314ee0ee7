/*
 * Draws icon buttons for social accounts in rows, within a box that scrolls when there are more
 * rows than allowed. `followUsItems` turns ready items, ids or nothing into entries, and
 * `splitRows` says how many stand in each row. A press runs the entry's own handler, or else opens
 * its address.
 */
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { RemoteSvg } from '@/components/RemoteSvg/RemoteSvg';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import { useResponsive, type ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { addressOpener } from '@/platform/addressOpener/addressOpener';
import { log } from '@/platform/log/log';
import { storageUri } from '@/services/pictureUris';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { FOLLOW_US_PREFIX, followUsItems, splitRows, type FollowUsId, type FollowUsItem } from './followUsItems';

interface FollowUsProps {
  testID?: string;
  componentTitle?: string;
  /** All that the content holds, when none is named. */
  items?: FollowUsId[] | FollowUsItem[];
  /**
   * Stands before the number in a content key, without the dot between them.
   */
  keyPrefix?: string;
  /**
   * Limits the height of the box and also decides from how many rows on it scrolls.
   */
  maxRowsWithoutScroll?: number;
  /** The content key of a picture above the icons. */
  remoteSvgName?: string;
  /** The grid's, like the identifiers. */
  style?: StyleProp<ViewStyle>;
}

/**
 * The styles and the height limit both use the button's side and the gap, so the limit keeps
 * matching the drawn rows.
 */
const ICON = 56;
const GAP = 16;

/**
 * Falls back to `url` when there is no application address or the device cannot open it, and does
 * nothing without either. A failure rejects, so the caller has to catch it.
 */
async function openAccount({ appScheme, url }: FollowUsItem) {
  const address = appScheme && (await addressOpener.canOpen(appScheme)) ? appScheme : url;
  if (address) await addressOpener.open(address);
}

function inRows(items: FollowUsItem[]) {
  // `splice` empties the array it works on, and `items` can be the very array that the caller
  // passed as a prop.
  const rest = [...items];
  // Cuts each row from the front of the rest: seven items with the sizes 4 and 3 give the first
  // four, then the last three.
  return splitRows(items.length).map(size => rest.splice(0, size));
}

/** The operator's accounts on social networks. */
export function FollowUs(props: FollowUsProps) {
  const { componentTitle, items = [], keyPrefix = FOLLOW_US_PREFIX, maxRowsWithoutScroll = 2, remoteSvgName } = props;
  const styles = useThemedStyle(followUsStyle);
  const { spacing } = useResponsive();
  const texts = useAppTranslation();
  const rows = inRows(followUsItems(items, keyPrefix, texts));
  const picture = remoteSvgName && texts.c(remoteSvgName).image;
  // Half a row more shows that there is more.
  const maxHeight = (maxRowsWithoutScroll + 0.5) * spacing(ICON + GAP);

  // Before scaling, two allowed rows give a limit of 2.5 × 72 = 180. Two rows need 56 + 16 + 56 =
  // 128 and fit; a third starts at 144 and shows its upper 36.
  return (
    <View style={styles.block}>
      {componentTitle ? (
        <Text role="heading" font="SpaceGroteskSemiBold" variant="lg">
          {componentTitle}
        </Text>
      ) : null}
      {picture ? <RemoteSvg uri={storageUri(picture)} /> : null}
      <ScrollView
        nestedScrollEnabled
        scrollEnabled={rows.length > maxRowsWithoutScroll}
        testID={props.testID}
        style={[{ maxHeight }, props.style]}
        contentContainerStyle={styles.grid}
      >
        {rows.map(row => (
          <View key={row[0]?.id} style={styles.row}>
            {row.map(item => (
              <AccountButton key={item.id} item={item} />
            ))}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

function AccountButton({ item }: { item: FollowUsItem }) {
  const styles = useThemedStyle(followUsStyle);
  // Nobody awaits a press handler, so a failure ends here in the log.
  const open = () => void openAccount(item).catch(error => log.debug('An account was not opened:', error));
  const picture = item.image ? <RemoteSvg uri={storageUri(item.image)} width={28} height={28} /> : null;

  return (
    <TouchableOpacity aria-label={item.title} onPress={item.onPress ?? open} style={styles.button}>
      {item.renderIcon ? item.renderIcon() : picture}
    </TouchableOpacity>
  );
}

const followUsStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    block: { gap: spacing(16), marginTop: spacing(24) },
    grid: { gap: spacing(GAP) },
    row: { flexDirection: 'row', justifyContent: 'space-between' },
    button: {
      width: spacing(ICON),
      height: spacing(ICON),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: radius.sm,
      backgroundColor: colors.textFieldBaseColor,
    },
  });
