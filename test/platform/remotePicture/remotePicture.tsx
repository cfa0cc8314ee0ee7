import { Image } from 'react-native';

export function RemotePicture({ uri }: { uri: string }) {
  return <Image testID="remotePicture" source={{ uri }} />;
}
