/*
 * Builds the element identifiers of the onboarding screen once, at import, under that screen's
 * name. Components spread an entry into their props, so each is a set of props and not a plain
 * string.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import { ScreenNames } from '@/navigation/screenNames';

const SCREEN = ScreenNames.Onboarding;

export const OnboardingIDs = {
  container: ElementIDs.container(SCREEN, 'mainContainer'),
  skipContainer: ElementIDs.container(SCREEN, 'skipButtonContainer'),
  skipButton: ElementIDs.button(SCREEN, 'skipButton'),
  slidesList: ElementIDs.list(SCREEN, 'slidesList'),
  pagination: ElementIDs.container(SCREEN, 'pagination'),
  buttonContainer: ElementIDs.container(SCREEN, 'bottomButtonContainer'),
  continueButton: ElementIDs.button(SCREEN, 'continueButton'),
};
