import { Image } from 'react-native';

// As an image, a vector drawing runs none of the scripts it may hold.
export function RemotePicture({ uri }: { uri: string }) {
  return <Image source={{ uri }} resizeMode="contain" style={{ width: '100%', height: '100%' }} />;
}
