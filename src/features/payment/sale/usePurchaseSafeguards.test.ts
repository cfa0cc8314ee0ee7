import { act } from '@testing-library/react-native';

import { onToast } from '@/components/Toast/showToast';
import { connectBackend } from '@test/connectBackend';
import { renderController } from '@test/renderScreen';

import { usePurchaseSafeguards } from './usePurchaseSafeguards';

it('tells of a refusal also whoever has left the summary that would show it', async () => {
  const backend = await connectBackend();
  const { result } = renderController(usePurchaseSafeguards, { loggedIn: { backend } });
  const toasts: (string | undefined)[] = [];
  const stopListening = onToast(({ text1 }) => toasts.push(text1));

  await act(() => result.current.guard(async (_buyer, showRefusal) => showRefusal('Bakiye yetersiz.')));
  expect(toasts).toEqual(['Bakiye yetersiz.']);
  stopListening();
});
