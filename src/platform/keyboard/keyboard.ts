import { Platform } from 'react-native';

/** How a screen makes room for the on-screen keyboard. A browser does it by itself. */
export const keyboardAvoidance = Platform.OS === 'ios' ? 'padding' : 'height';

/** For codes that are no words. Only Android has such a keyboard. */
export const keyboardWithoutSuggestions = Platform.OS === 'android' ? 'visible-password' : 'default';
