/** The layer, its cryptography and the operations are fetched only where the server has switched them on. */
export const loadSdk = () => import('./sdkMethods');
