import { act, fireEvent, screen } from '@testing-library/react-native';

/** Waits for the camera, and holds a code in front of it. */
export async function scan(text: string) {
  const camera = await screen.findByTestId('camera');
  await act(async () => fireEvent(camera, 'code', text));
}
