/*
 * Gives each part of a select field its element ids, built from the current screen, a common base
 * and a suffix for the part.
 */
import { ElementIDs } from '../elementIds/elementIds';
import { useScreenPart } from '../elementIds/useScreenPart';

export function useSelectInputIds(uniqueId?: string) {
  const screen = useScreenPart();
  // Two fields on one screen need different values here, or their parts would share names. With
  // "city" the label's name is selectInput_city_label.
  const base = uniqueId ? `selectInput_${uniqueId}` : 'selectInput';

  return {
    container: ElementIDs.container(screen, `${base}_container`),
    frame: ElementIDs.container(screen, `${base}_selectInputContainer`),
    label: ElementIDs.text(screen, `${base}_label`),
    contentRow: ElementIDs.container(screen, `${base}_contentRow`),
    selectedItemText: ElementIDs.text(screen, `${base}_selectedItemText`),
    iconContainer: ElementIDs.container(screen, `${base}_iconContainer`),
    downIcon: ElementIDs.container(screen, `${base}_downIcon`),
    sheet: ElementIDs.modal(screen, `${base}_bottomSheetModal`),
    list: ElementIDs.list(screen, `${base}_selectList`),
  };
}
