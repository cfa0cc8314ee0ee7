export type PhotoSource = 'camera' | 'gallery';

export interface PhotoSize {
  width: number;
  height: number;
}

export interface PickedImage extends PhotoSize {
  path: string;
}

export interface Photos {
  /** One photo, cut to a square of `side` pixels, as a JPEG. Nothing when the member chose none. */
  pick: (source: PhotoSource, side: number) => Promise<PickedImage | undefined>;
  /** A new JPEG that fits into the box and keeps its shape. The quality runs from 0 to 100. */
  resize: (path: string, box: PhotoSize, quality: number) => Promise<string>;
  /** In bytes. */
  sizeOf: (path: string) => Promise<number>;
  readBase64: (path: string) => Promise<string>;
}
