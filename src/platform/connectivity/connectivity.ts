import NetInfo from '@react-native-community/netinfo';

// Only the connection matters here; left on, the library would keep calling a third party's address.
NetInfo.configure({ reachabilityShouldRun: () => false });

export async function isConnected(): Promise<boolean> {
  return (await NetInfo.fetch()).isConnected === true;
}
