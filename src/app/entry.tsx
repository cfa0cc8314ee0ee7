import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

import { config } from '@/config';

registerRootComponent(() => <Text testID="app-root">{config.APP_NAME}</Text>);
