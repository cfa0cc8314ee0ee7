import { useState, type RefObject } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView } from 'react-native';

import { useRead } from '@/components/screenHooks/useRead';
import { useResponsive } from '@/components/theme/useResponsive';
import { resetToTabs } from '@/navigation/navigationService';
import { prefersReducedMotion } from '@/platform/motion/motion';
import { EventHelpers } from '@/services/analytics/EventHelpers';
import { metadataRequest, onboardingService } from '@/services/onboardingService';
import { useAppDispatch } from '@/store/hooks';
import { completeOnboarding } from '@/store/onboardingSection';

import { slides } from './slides';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** A list comes to rest on whole pixels, while a page's width need not be whole. */
export const REST_TOLERANCE = 1;

const LAST_INDEX = slides.length - 1;
const CONSENT_TEXTS = metadataRequest(
  'EXPLICIT_CONSENT_REPORT_DATA_ACCESS_TEXT',
  'EXPLICIT_CONSENT_REPORT_DATA_PROCESS_TEXT',
);

export function useOnboarding(list: RefObject<ScrollView | null>) {
  const dispatch = useAppDispatch();
  const { width } = useResponsive();
  const [scrollX] = useState(() => new Animated.Value(0));
  const [currentIndex, setCurrentIndex] = useState(0);
  const isLast = currentIndex === LAST_INDEX;

  // The slides show nothing of the reply, and go on without it.
  useRead(onboardingService.endpoints.fetchOnboardingData, CONSENT_TEXTS, () => undefined);

  const scrollTo = (index: number) => list.current?.scrollTo({ x: index * width, animated: !prefersReducedMotion() });

  // A browser does not say when a scroll has ended, nor does Android after one that a button began.
  function onScroll({ nativeEvent: { contentOffset } }: ScrollEvent) {
    scrollX.setValue(contentOffset.x);
    const index = Math.round(contentOffset.x / width);
    if (Math.abs(contentOffset.x - index * width) <= REST_TOLERANCE) setCurrentIndex(index);
  }

  function onMomentumScrollEnd({ nativeEvent: { contentOffset } }: ScrollEvent) {
    setCurrentIndex(Math.round(contentOffset.x / width));
  }

  function goOn() {
    if (isLast) {
      resetToTabs();
      dispatch(completeOnboarding());
      return;
    }
    if (currentIndex === 0) EventHelpers.onboardingPage1Continue();
    scrollTo(currentIndex + 1);
  }

  function skip() {
    EventHelpers.onboardingPage1Skip();
    scrollTo(LAST_INDEX);
  }

  return { width, scrollX, isLast, onScroll, onMomentumScrollEnd, goOn, skip };
}
