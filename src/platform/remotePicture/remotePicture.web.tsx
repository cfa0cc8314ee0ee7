import { Image } from 'react-native';

// As an image, a vector drawing runs none of the scripts it may hold.
export function RemotePicture({ uri, resizeMode = 'contain' }: { uri: string; resizeMode?: 'contain' | 'cover' }) {
  return <Image source={{ uri }} resizeMode={resizeMode} style={{ width: '100%', height: '100%' }} />;
}
