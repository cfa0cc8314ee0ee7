import { logout } from '@/store/authSection';
import { createTestStore } from '@test/createTestStore';

import { cleanSdkData, deleteOwnerData, setOwnerData, setSdkData } from './secureSdkSection';

it.each([
  [logout(), { sdkEnabled: true, deviceOwner: { ownerId: '7', vkn: '1234567890' } }],
  [deleteOwnerData('vkn'), { sdkEnabled: true, deviceOwner: { ownerId: '7', vkn: null } }],
  [cleanSdkData(), { sdkEnabled: false, deviceOwner: { ownerId: null, vkn: null } }],
])('after %j keeps %j', (action, kept) => {
  const bound = [setSdkData({ sdkEnabled: true }), setOwnerData({ ownerId: '7', vkn: '1234567890' })];
  expect(createTestStore({ actions: [...bound, action] }).getState().secureSdk).toMatchObject(kept);
});
