import { Asset } from 'expo-asset';
import { File } from 'expo-file-system';

/** Our text font as WOFF2 in Base64, for a page in a web view. */
export async function readTextFont(): Promise<string> {
  const asset = await Asset.fromModule(require('@/assets/fonts/DMSans-Regular.woff2')).downloadAsync();
  return new File(asset.localUri ?? asset.uri).base64();
}
