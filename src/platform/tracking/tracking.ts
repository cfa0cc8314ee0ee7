import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { Platform } from 'react-native';

export const tracking = {
  needsPermission: Platform.OS === 'ios',
  requestPermission: async () => (await requestTrackingPermissionsAsync()).granted,
};
