/*
 * Checks the password rules and the controller that sends a new password. The rules are tested as
 * a bare hook, while the sending runs against a connected backend with a logged-in member, so the
 * tests can read both the request body and the digest that the backend's world ends up with.
 */
import { act, renderHook } from '@testing-library/react-native';

import type { TransactionType } from '@/features/auth/constants';
import { setSdkData } from '@/features/auth/secureSdkSection';
import { Endpoints } from '@/services/endpoints';
import { setAccountInfo } from '@/store/authSection';
import { digestOf } from '@backend/world/passwords';
import { connectBackend } from '@test/connectBackend';
import { renderController } from '@test/renderScreen';

import { usePasswordValidation } from './usePasswordValidation';
import { useResetPassword } from './useResetPassword';

const PATH = Endpoints.Auth.NewPassword;

// The expected flags stand for length, runs and repeats, in that order. A wrong length or a letter
// fails all three, as with 13579 and 13579a. 901098 holds the neighbours 0, 1 and 9, 8 and still
// passes, so two neighbouring digits alone are no run.
it.each([
  ['13579', [false, false, false]],
  ['13579a', [false, false, false]],
  ['901098', [true, true, true]],
  ['158902', [true, false, true]],
  ['171513', [true, true, true]],
  ['177752', [true, true, false]],
])('ticks the rules that %s meets', (password, met) => {
  const { result } = renderHook(() => usePasswordValidation(password));
  expect(result.current.criteriaList.map(({ status }) => status)).toEqual(met);
});

async function prepare(transactionType?: TransactionType, { sdkEnabled = false, passwordExpired = false } = {}) {
  const backend = await connectBackend();
  const resetForm = jest.fn();
  const { result } = renderController(() => useResetPassword({ resetForm, transactionType }), {
    loggedIn: { backend },
    actions: [setSdkData({ sdkEnabled }), setAccountInfo({ passwordExpired })],
  });
  // Each submission carries a period of 3, so a body without parolaPeriyod shows that the hook
  // left it out.
  const submit = (password: string) => act(() => result.current.handleNewPassword({ password, passwordPeriod: 3 }));
  return { backend, resetForm, submit };
}

it.each([
  ['PAROLAMI_UNUTTUM', { sdkEnabled: true }, ['PAROLAMI_UNUTTUM', undefined]],
  ['PAROLAMI_UNUTTUM', { passwordExpired: true }, ['LOGIN', 3]],
  [undefined, {}, ['FORGOT_PASSWORD', undefined]],
] as const)('sends the password of %s with %j to the server itself', async (transactionType, state, sent) => {
  const { backend, submit } = await prepare(transactionType, state);
  await submit('190928');
  const { islemKodu, parolaPeriyod } = backend.requests(PATH)[0]!.body as Record<string, unknown>;
  expect([islemKodu, parolaPeriyod]).toEqual(sent);
  // The password travels encrypted, so a matching digest shows that the server recovered the very
  // digits typed.
  expect(backend.world.members[0]?.newPasswordDigest).toBe(digestOf('190928'));
});

it('empties the form for a refused password, but not for a request that failed', async () => {
  const { backend, resetForm, submit } = await prepare('PAROLAMI_UNUTTUM');
  backend.fail(PATH);
  await submit('190928');
  expect(resetForm).not.toHaveBeenCalled();
  backend.restore(PATH);
  // The member's present password is refused with a reply, unlike the failed request before it.
  // The count of one covers both submissions.
  await submit(backend.world.members[0]!.password);
  expect(resetForm).toHaveBeenCalledTimes(1);
});
