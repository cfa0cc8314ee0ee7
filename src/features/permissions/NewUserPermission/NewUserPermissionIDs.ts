/*
 * Holds the identifiers by which the tests find the parts of this page, grouped as the components
 * take them.
 */
import { fixedID } from '@/components/elementIds/elementIds';

/**
 * 'submit_button' becomes new_user_permission_submit_button, a string the tests spell out, so both
 * must change together.
 */
const id = (name: string) => fixedID(`new_user_permission_${name}`);

export const NewUserPermissionIDs = {
  container: id('container'),
  tabContainer: id('tab_container'),
  tabs: id('tabs'),
  title: id('title'),
  subtitle: id('description'),
  scroll: id('scroll'),
  footer: id('bottom_container'),
  submit: id('submit_button'),
  confirmation: id('confirmation_modal'),
  clarification: { sheet: id('clarification_modal'), content: id('text_wall') },
  access: { sheet: id('explicit_access_modal'), content: id('explicit_access_viewer') },
  process: { sheet: id('explicit_process_modal'), content: id('explicit_process_viewer') },
};
