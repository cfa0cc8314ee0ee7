/*
 * Fills the screen with the request to update: a picture as the ground, a scrolling middle with
 * headline and news, and a button below it. The store is only read here, and the link found there
 * goes to `openUpdateTarget` on a press. No control on the page leads back into the application.
 */
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Gap } from '@/components/Gap/Gap';
import { Picture } from '@/components/Picture/Picture';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { useAppSelector } from '@/store/hooks';

import { openUpdateTarget } from '../openUpdateTarget';
import { forceUpdateScreenStyle } from './forceUpdateScreenStyle';

/** Stands in place of the whole application once the server has refused its version. */
export function ForceUpdateScreen() {
  // May be null, and then `openUpdateTarget` looks for the new version by itself.
  const link = useAppSelector(state => state.forceUpdate.link);
  const styles = useThemedStyle(forceUpdateScreenStyle);
  // Given to the ground as padding, so the picture reaches the screen's edges while the content
  // keeps clear of the system bars.
  const { top, bottom } = useSafeAreaInsets();

  // The button stands after the scroll view and not within it, so it stays in reach however long
  // the text grows with large fonts.
  return (
    <Picture
      name="blackout_organizm"
      resizeMode="cover"
      style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}
    >
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <View style={styles.hero}>
          <Picture name="veltoraLogoBlack" resizeMode="contain" style={styles.logo} />
          <Picture name="forceUpdateImage" resizeMode="contain" style={styles.picture} />
          <View style={styles.line} />
        </View>
        <View role="heading" style={styles.titleBlock}>
          {['Daha Hızlı,', 'Daha Güçlü, Daha İyi!'].map(line => (
            <Text
              key={line}
              font="SpaceGroteskBold"
              variant="xl"
              color="secondaryText"
              align="center"
              style={styles.title}
            >
              {line}
            </Text>
          ))}
        </View>
        <NewsCard
          heading="Kolay Güncelleme "
          text={
            'Giriş ekranındaki "Yardım Merkezi/Telefon Numarası Değiştir" adımıyla numaranızı güncelleyebilirsiniz.'
          }
        />
        <Gap size={12} />
        <NewsCard
          heading="Hızlı Erişim"
          text="Ana sayfa üzerinden Veltora paketlerine artık çok daha kolay bir şekilde ulaşabilirsiniz."
        />
      </ScrollView>
      <TouchableOpacity activeOpacity={0.8} style={styles.button} onPress={() => openUpdateTarget(link)}>
        <Text font="DMSansMedium" variant="md" color="secondaryText">
          Güncelle
        </Text>
      </TouchableOpacity>
    </Picture>
  );
}

/**
 * One framed piece of news. The rocket is decoration and hidden from screen readers, which would
 * otherwise read it out before each heading. The styles are fetched here again, so the caller
 * passes only the words.
 */
function NewsCard({ heading, text }: { heading: string; text: string }) {
  const styles = useThemedStyle(forceUpdateScreenStyle);
  return (
    <View style={styles.card}>
      <View style={styles.cardHeading}>
        <Text variant="md" aria-hidden>
          🚀
        </Text>
        <Text font="DMSansSemiBold" variant="md" color="secondaryText">
          {heading}
        </Text>
      </View>
      <Text color="secondaryText" style={styles.cardText}>
        {text}
      </Text>
    </View>
  );
}
