import { createMMKV } from 'react-native-mmkv';

import type { KeyValueStore } from './storageTypes';

export const openStore = (id = 'mmkv.default'): KeyValueStore => createMMKV({ id });
