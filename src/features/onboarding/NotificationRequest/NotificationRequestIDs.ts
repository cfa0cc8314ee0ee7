/*
 * Builds the ids of the notification page's elements once, when the module loads.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import { ScreenNames } from '@/navigation/screenNames';

const SCREEN = ScreenNames.NotificationRequest;

/**
 * Each entry is spread onto its element as props, so it is made with the helper for that kind:
 * container, text or button.
 */
export const NotificationRequestIDs = {
  container: ElementIDs.container(SCREEN, 'notificationRequest'),
  textContainer: ElementIDs.container(SCREEN, 'textContainer'),
  iconCircle: ElementIDs.container(SCREEN, 'iconCircle'),
  icon: ElementIDs.container(SCREEN, 'notificationIcon'),
  title: ElementIDs.text(SCREEN, 'titleText'),
  description: ElementIDs.text(SCREEN, 'descriptionText'),
  buttonContainer: ElementIDs.container(SCREEN, 'buttonContainer'),
  allowButton: ElementIDs.button(SCREEN, 'allowButton'),
  remindLaterButton: ElementIDs.button(SCREEN, 'remindLaterButton'),
};
