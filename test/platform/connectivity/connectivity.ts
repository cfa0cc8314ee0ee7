let connected = true;

export const isConnected = async () => connected;

export function setConnected(value: boolean) {
  connected = value;
}
