/*
 * Builds the element ids of the company page, tied to its screen name so that they stay apart from
 * like-named elements of another screen.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import { ScreenNames } from '@/navigation/screenNames';

const button = (name: string) => ElementIDs.button(ScreenNames.RegisterBusiness, name);

export const RegisterBusinessIDs = {
  descriptionTitle: ElementIDs.text(ScreenNames.RegisterBusiness, 'descriptionTitle'),
  commercialSolutionsButton: button('commercialSolutionsButton'),
  commercialPackagesButton: button('commercialPackagesButton'),
  homepageButton: button('homepageButton'),
};
