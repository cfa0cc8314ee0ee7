import { vault } from '@/platform/sealMfa/vault';

/** Can be asked without the rest of the layer. False only where the device is known to have no owner. */
export const mayBeBound = () => vault.read().then(Boolean, () => true);
