import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

// The yardstick: what React and Expo cost before Veltora adds anything.
registerRootComponent(() => <Text testID="splash">Veltora</Text>);
