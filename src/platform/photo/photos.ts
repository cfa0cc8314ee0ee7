/*
 * Picks and resizes photos on a phone, where a path is the address of a file. Both ways end in
 * `saveAsJpeg`, which writes the edited picture to a file of its own and reports that file's
 * address and size. The geometry comes from `photoGeometry`, so the edits here only carry it out.
 */
import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat, type ImageManipulatorContext } from 'expo-image-manipulator';
import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { Platform } from 'react-native';

import { fitInto, middleSquare } from './photoGeometry';
import type { Photos } from './photoTypes';

const PICKED_QUALITY = Platform.OS === 'android' ? 0.6 : 0.2;

/**
 * Edits are merely queued on the context until `renderAsync` runs them. `compress` goes from 0 to
 * 1, where 1 is the best quality.
 */
async function saveAsJpeg(edit: ImageManipulatorContext, compress: number) {
  const image = await edit.renderAsync();
  const { uri, width, height } = await image.saveAsync({ format: SaveFormat.JPEG, compress });
  return { path: uri, width, height };
}

export const photos: Photos = {
  async pick(source, side) {
    const launch = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
    const { assets } = await launch({ mediaTypes: 'images', allowsEditing: true, aspect: [1, 1] });
    // A member who cancels leaves `assets` null, which ends here as no photo and not as an error.
    const [chosen] = assets ?? [];
    if (!chosen) return undefined;
    // The frame of iOS leaves a wide photo wide, unless the member zooms in.
    const square = ImageManipulator.manipulate(chosen.uri).crop(middleSquare(chosen));
    return saveAsJpeg(square.resize({ width: side, height: side }), PICKED_QUALITY);
  },
  async resize(path, box, quality) {
    // Rendered first without edits, because `fitInto` needs the photo's real size and a path does
    // not tell it. The second edit then starts from this image and need not load the file again.
    const original = await ImageManipulator.manipulate(path).renderAsync();
    const resized = await saveAsJpeg(
      ImageManipulator.manipulate(original).resize(fitInto(original, box)),
      quality / 100,
    );
    return resized.path;
  },
  sizeOf: async path => new File(path).size,
  readBase64: path => new File(path).base64(),
};
