/*
 * Draws the introduction slides as a pager with a row of dots, one main button and a skip link.
 * The useOnboarding hook holds the state: the pager's scroll events go into it, and out come the
 * animated offset for the dots and isLast, which changes the button's title and removes the skip
 * link. Both buttons move the pager through the ref shared with the hook, so the page index
 * follows from the scrolling and not from the press.
 */
import { useRef } from 'react';
import { View, type ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { Picture } from '@/components/Picture/Picture';
import { SlidePager } from '@/components/SlidePager/SlidePager';
import { Text } from '@/components/Text/Text';
import { useResponsive } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { storeFamily } from '@/platform/device/device';

import { OnboardingIDs as IDs } from './OnboardingIDs';
import { onboardingStyle } from './onboardingStyle';
import { Pagination } from './Pagination';
import { slides, type SlideContent } from './slides';
import { useOnboarding } from './useOnboarding';

export function Onboarding() {
  const styles = useThemedStyle(onboardingStyle);
  // Filled by the pager and read by the hook at a press; while it is null the hook's scroll call
  // does nothing.
  const list = useRef<ScrollView>(null);
  const { width, scrollX, isLast, onScroll, onMomentumScrollEnd, goOn, skip } = useOnboarding(list);

  return (
    <Container {...IDs.container}>
      <SlidePager
        ref={list}
        slideWidth={width}
        onScroll={onScroll}
        onMomentumScrollEnd={onMomentumScrollEnd}
        {...IDs.slidesList}
      >
        {slides.map(({ key, ...slide }) => (
          <Slide key={key} {...slide} />
        ))}
      </SlidePager>
      <Pagination scrollX={scrollX} width={width} />
      <View style={styles.foot}>
        <PageFooter variant="inline" {...IDs.buttonContainer}>
          <Button title={isLast ? 'Keşfetmeye Başla!' : 'Devam Et'} onPress={goOn} {...IDs.continueButton} />
        </PageFooter>
      </View>
      {!isLast && <SkipLink onPress={skip} />}
    </Container>
  );
}

/**
 * Gets the three content fields only, as the key is split off in the map and given to React apart.
 */
function Slide({ title, description, imageSource }: SlideContent) {
  const styles = useThemedStyle(onboardingStyle);
  return (
    <View style={styles.slide}>
      <View style={styles.stage}>
        <Picture name={imageSource} resizeMode="contain" style={styles.picture} />
      </View>
      <View style={styles.texts}>
        <Text role="heading" font="SpaceGroteskMedium" align="center" style={styles.title}>
          {title}
        </Text>
        <Text font="DMSansMedium" color="body500" align="center" style={styles.description}>
          {description}
        </Text>
      </View>
    </View>
  );
}

/**
 * Positioned absolutely, so it takes no room in the layout and the slides do not shift when it
 * goes away on the last page.
 */
function SkipLink({ onPress }: { onPress: () => void }) {
  const styles = useThemedStyle(onboardingStyle);
  const { responsiveHeight } = useResponsive();
  // The inset is the height that the system's own bars cover at the top. Off iOS the larger value
  // wins: with responsiveHeight(30) at 30, an inset of 24 gives 30 and one of 48 gives 48.
  const insets = useSafeAreaInsets();
  // Android draws under its status bar too, and a tall one would take the link's touches.
  const top = storeFamily === 'ios' ? insets.top + responsiveHeight(5) : Math.max(insets.top, responsiveHeight(30));

  return (
    <View style={[styles.skip, { top }]} {...IDs.skipContainer}>
      <TouchableOpacity style={styles.skipArea} onPress={onPress} {...IDs.skipButton}>
        <Text font="DMSansMedium" variant="md" color="accentText" underlined>
          Atla
        </Text>
      </TouchableOpacity>
    </View>
  );
}
