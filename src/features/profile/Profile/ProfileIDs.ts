/*
 * Builds the element ids of the profile page once, when the module loads, so that components can
 * spread them as props.
 */
import { ElementIDs, fixedID } from '@/components/elementIds/elementIds';
import { ScreenNames } from '@/navigation/screenNames';

const { Profile } = ScreenNames;

/**
 * logoutSheet has a fixed id, while the others are made from the screen's name.
 */
export const ProfileIDs = {
  toLogin: ElementIDs.button(Profile, 'toLogin'),
  toRegister: ElementIDs.button(Profile, 'toRegister'),
  profilePhoto: ElementIDs.button(Profile, 'profilePhoto'),
  selectPhoto: ElementIDs.modal(Profile, 'selectPhoto'),
  title: ElementIDs.text(Profile, 'title'),
  userName: ElementIDs.text(Profile, 'userName'),
  hello: ElementIDs.text(Profile, 'hello'),
  profileInfoContainer: ElementIDs.container(Profile, 'profileInfoContainer'),
  rowCardContainer: ElementIDs.container(Profile, 'rowCardContainer'),
  logoutSheet: fixedID('profile_logout_modal'),
};
