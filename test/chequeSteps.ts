/*
 * Steps that cheque tests share: pressing a text, filling a field and accepting the clarification
 * text.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

/** Presses the uppermost of the texts that read so, once it can be pressed. */
export async function pressLast(text: string) {
  // Looked up anew at each call, as the element may be replaced while waiting.
  const last = () => screen.getAllByText(text).at(-1)!;
  await waitFor(() => expect(last()).toBeEnabled());
  await act(async () => fireEvent.press(last()));
}

export async function typeIntoField(name: string, text: string) {
  const field = await screen.findByTestId(new RegExp(`_input_${name}$`));
  // The test id may sit on a wrapper, so the text goes to the TextInput inside it, or to the
  // element itself if there is none.
  const [input = field] = field.findAll((node: { type: unknown }) => node.type === 'TextInput');
  await act(async () => fireEvent.changeText(input, text));
}

export async function readClarification() {
  await pressLast('Aydınlatma Metni’ni okudum.');
  await screen.findByText(/<h3/);
  // A string matches the full text, so this does not hit the longer sentence pressed above.
  await pressLast('Okudum');
  await waitFor(() => expect(screen.queryByText('Okudum')).toBeNull());
}
