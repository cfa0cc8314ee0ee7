/*
 * Keeps, per role, the list of pages from the server's metadata reply, so that a later run can
 * read it before a new reply comes. The reply's entries are turned into one object keyed by role.
 */
import type { RolePageMapping } from '@/store/rolePageMappingSection';

import { isRecord } from './isRecord';
import type { MetadataResponse } from './onboardingService';
import { defaultStorageService } from './storageService';

const KEY = 'rolePageMapping';

export function getRolePageMapping() {
  const mapping = defaultStorageService.getObjectItem<RolePageMapping>(KEY);
  // Stored data may have another shape; one value that is no list discards the whole mapping.
  return isRecord(mapping) && Object.values(mapping).every(Array.isArray) ? mapping : undefined;
}

const saveRolePageMapping = (mapping: RolePageMapping) => defaultStorageService.setItem(KEY, mapping);

/** Nothing when the reply has no list. An empty list is one: it restricts nobody. */
export function processAndSaveRoleMenuList({ roleMenuList }: MetadataResponse) {
  if (!Array.isArray(roleMenuList)) return undefined;
  const mapping: RolePageMapping = {};
  for (const entry of roleMenuList) {
    // Incomplete entries are skipped; for a repeated role the last list wins.
    if (entry?.role && Array.isArray(entry.menuList)) mapping[entry.role] = entry.menuList;
  }
  saveRolePageMapping(mapping);
  return mapping;
}
