import { createNativeStackNavigator } from '@react-navigation/native-stack';

/** The system's own stack of screens, with its slides and its swipe. */
export const Stack = createNativeStackNavigator();
