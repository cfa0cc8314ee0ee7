/*
 * Builds the element ids of a radio group from the current screen and a common prefix. Parts that
 * repeat for each option are functions of its key, which keeps the rows apart.
 */
import { ElementIDs } from '../elementIds/elementIds';
import { useScreenPart } from '../elementIds/useScreenPart';

export function useRadioButtonGroupIds(suffix?: string) {
  const screen = useScreenPart();
  // The suffix tells groups on one screen apart: with `city`, key 3 gives
  // `radioButtonGroup_city_optionRow_3`.
  const prefix = suffix ? `radioButtonGroup_${suffix}` : 'radioButtonGroup';

  return {
    mainContainer: ElementIDs.container(screen, `${prefix}_mainContainer`),
    groupLabel: ElementIDs.text(screen, `${prefix}_groupLabel`),
    optionRow: (key: string | number) => ElementIDs.container(screen, `${prefix}_optionRow_${key}`),
    radioButton: (key: string | number) => ElementIDs.button(screen, `${prefix}_radioButton_${key}`),
    optionLabel: (key: string | number) => ElementIDs.text(screen, `${prefix}_optionLabel_${key}`),
    optionSubtitle: (key: string | number) => ElementIDs.text(screen, `${prefix}_optionSubtitle_${key}`),
  };
}
