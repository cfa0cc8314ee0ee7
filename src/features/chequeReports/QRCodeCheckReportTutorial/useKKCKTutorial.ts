import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { useBlur } from '@/components/screenHooks/useBlur';
import { useResponsive } from '@/components/theme/useResponsive';
import { prefersReducedMotion } from '@/platform/motion/motion';

/** The cheques that should not be accepted. A rule's title and description stand under its CMS key. */
export const kkckTutorialStep = [
  'financialreports.ifcheckhasinterimdecision.title',
  'financialreports.differencebtwreportanddrawerinfo.title',
  'financialreports.recirculatingcollectedcheck.title',
];

/** A slide is in view when no more than this share of it is hidden. */
const OUT_OF_VIEW = 0.2;

/** The sheet of rules and its one step, which the button and a swipe both move. */
export function useKKCKTutorial() {
  const sheet = useSheet();
  const list = useRef<ScrollView>(null);
  const inView = useRef(0);
  const [currentStep, setCurrentStep] = useState(0);
  const { width, spacing } = useResponsive();
  // The sheet's own margins.
  const slideWidth = width - 2 * spacing(8);
  const isLast = currentStep === kkckTutorialStep.length - 1;
  useBlur(sheet.close);

  function open() {
    inView.current = 0;
    setCurrentStep(0);
    sheet.open();
  }

  function handleNext() {
    if (isLast) return sheet.close();
    setCurrentStep(currentStep + 1);
    list.current?.scrollTo({ x: (currentStep + 1) * slideWidth, animated: !prefersReducedMotion() });
  }

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const position = nativeEvent.contentOffset.x / slideWidth;
    const slide = Math.round(position);
    // The slide that the button has just left is still in view for a moment, and must not take the step back.
    if (Math.abs(position - slide) > OUT_OF_VIEW || slide === inView.current) return;
    inView.current = slide;
    setCurrentStep(slide);
  }

  return { open, sheet, list, slideWidth, currentStep, isLast, handleNext, onScroll };
}
