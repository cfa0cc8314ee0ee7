import { File, Paths } from 'expo-file-system';

let written = 0;

/** Gives the address of a new file. Without a name it is no other document's, so no viewer can replace another's. */
export function writePdfFile(base64: string, name = `temp-${++written}.pdf`): string {
  const file = new File(Paths.cache, name);
  try {
    file.create({ overwrite: true });
    file.write(base64, { encoding: 'base64' });
    return file.uri;
  } catch (error) {
    deletePdfFile(file.uri);
    throw error;
  }
}

export function deletePdfFile(uri: string) {
  try {
    new File(uri).delete();
  } catch {
    // Gone already, or left to the sweep of the cache at the session's end and at the next start.
  }
}
