/**
 * Address and measures of a remote picture, each measure a number or a percentage.
 */
export interface RemotePictureProps {
  uri: string;
  width: number | `${number}%`;
  height: number | `${number}%`;
}
