/*
 * Builds the test ids of the cheque list and its cards from one screen name; without a variant an
 * id ends in `default`, as in `CheckRegistrationSystem.dueReminderMessage.default`.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';

const SCREEN = 'CheckRegistrationSystem';

export const CheckRegistrationSystemIDs = (element: string, variant = 'default') => ({
  testID: `${SCREEN}.${element}.${variant}`,
});

export const CheckDetailCardIDs = (elementKey: string) => ({
  card: ElementIDs.button(SCREEN, `card_${elementKey}`),
  warning: ElementIDs.container(SCREEN, `dueDateWarning_${elementKey}`),
  text: (element: string) => ElementIDs.text(SCREEN, `${element}_${elementKey}`),
});
