/*
 * Exercises the device calls of multiFactor.ts over HTTP against a connected backend. Each test
 * starts from a world with one device already bound, sends parcels that are unsigned, signed with
 * another key, altered or repeated, and then looks at the reply or at the world itself. The
 * remaining test tries to remove the binding from outside.
 */
import { deviceKeyOf, sign } from '@/platform/sealMfa/cryptography';
import { pathOf, type Parcel } from '@/platform/sealMfa/protocol';
import { Endpoints } from '@/services/endpoints';
import { bindDevice } from '@test/bindDevice';
import { connectBackend } from '@test/connectBackend';

import { pushTransaction } from '../world/bindings';

const DEVICE_SECRET = '11'.repeat(32);

async function worldWithDevice() {
  const backend = await connectBackend();
  const { address, world } = backend;
  const member = world.members[0]!;
  const device = { udUUID: 'own-device' };
  // The binding is put straight into the world, so the tests need no activation first. Its key
  // derives from DEVICE_SECRET, which is why parcels signed with that secret count as this
  // device's.
  world.bindings.push({ member, deviceKey: deviceKeyOf(DEVICE_SECRET), device, boundAt: new Date() });
  const post = (path: string, body: object) =>
    fetch(address + path, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    });
  return { backend, world, member, post };
}

it("takes an answer only under the bound device's own signature, and only once", async () => {
  const { world, member, post } = await worldWithDevice();
  const transaction = pushTransaction(world, member);
  const answer = (approved: boolean, nonce: string): Parcel => ({
    content: JSON.stringify({ transactionId: transaction.id, approved }),
    nonce,
  });
  // Signed here but sent only after the bad attempts, to show that those have not used up its
  // nonce or the transaction.
  const refusal = sign('answer', answer(false, '1'), DEVICE_SECRET);

  // Three attempts to approve: without a signature, with another key, and with the genuine
  // signature attached to different content. Each has a nonce of its own, so none can fail merely
  // as a repeat.
  await post(pathOf('answer'), answer(true, '2'));
  await post(pathOf('answer'), sign('answer', answer(true, '3'), '22'.repeat(32)));
  await post(pathOf('answer'), { ...refusal, ...answer(true, '4') });
  expect(transaction.answer).toBeUndefined();

  await post(pathOf('answer'), refusal);
  expect(transaction.answer).toBe('refused');
  expect((await post(pathOf('answer'), refusal)).status).toBe(400);
  // A nonce wrapped in an array is not equal to the stored string, so looking it up among the used
  // ones would miss it. The server has to turn it down by its type.
  expect((await post(pathOf('answer'), { ...refusal, nonce: [refusal.nonce] })).status).toBe(400);
});

it('does not open an overheard seal under a fresh nonce or a key of the listener', async () => {
  const { backend, post } = await worldWithDevice();
  await bindDevice(backend);
  // The sealed content comes from a real activation recorded by the backend; only the nonce is
  // new.
  const overheard = { content: String(backend.requests(pathOf('activate'))[0]?.body?.content), nonce: 'fresh' };

  expect((await post(pathOf('activate'), overheard)).status).toBe(400);
  expect((await post(pathOf('activate'), sign('activate', overheard, '22'.repeat(32)))).status).toBe(400);
});

it('lets no stranger remove a binding, not even just after the device has started', async () => {
  const { world, member, post } = await worldWithDevice();
  const remove = (udUUID: string) => post(Endpoints.SecureSdkAuth.DeleteAllDevices, { uyeId: member.memberNo, udUUID });

  await remove('own-device');
  // The signed owner call marks the binding as just checked. The removal after it names another
  // device, and the binding has to survive that as well.
  await post(pathOf('owner'), sign('owner', { content: '{}', nonce: '1' }, DEVICE_SECRET));
  await remove('other-device');

  expect(world.bindings).toHaveLength(1);
});
