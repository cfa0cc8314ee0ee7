import { ElementIDs, fixedID } from '@/components/elementIds/elementIds';

const SCREEN = 'UserPermissions';

const noticeIds = (list: string) => ({
  loading: fixedID(`user_permissions_${list}_loading`),
  container: fixedID(`user_permissions_${list}_empty_container`),
  icon: fixedID(`user_permissions_${list}_empty_icon_wrapper`),
  text: fixedID(`user_permissions_${list}_empty`),
});

export const UserPermissionsIDs = {
  cards: { userPermissionCard: (index: number) => ElementIDs.card(SCREEN, `userPermissionCard_${index}`) },
  buttons: { newUserPermissionButton: ElementIDs.button(SCREEN, 'newUserPermissionButton') },
  container: fixedID('user_permissions_list_container'),
  tabs: fixedID('user_permissions_tabs'),
  title: fixedID('user_permissions_list_title'),
  subtitle: fixedID('user_permissions_list_description'),
  scroll: fixedID('user_permissions_list_scroll'),
  given: noticeIds('list'),
  received: noticeIds('received'),
  removeError: fixedID('user_permissions_list_remove_error'),
  footer: fixedID('user_permissions_list_bottom_container'),
  confirmation: { ...fixedID('delete_permission_confirmation'), testID: 'delete_permission_confirmation_modal' },
};
