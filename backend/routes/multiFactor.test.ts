import { pathOf, sign, type Parcel } from '@/platform/sealMfa/protocol';
import { Endpoints } from '@/services/endpoints';
import { connectBackend } from '@test/connectBackend';

import { pushTransaction } from '../world/bindings';

const DEVICE_SECRET = '11'.repeat(32);

async function worldWithDevice() {
  const { address, world } = await connectBackend();
  const member = world.members[0]!;
  const { proof } = sign('owner', { content: '', nonce: '' }, DEVICE_SECRET);
  world.bindings.push({ member, deviceKey: proof!.deviceKey, device: {}, boundAt: new Date() });
  const post = (path: string, body: object) =>
    fetch(address + path, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    });
  return { world, member, post };
}

it("takes an answer only under the bound device's own signature, and only once", async () => {
  const { world, member, post } = await worldWithDevice();
  const transaction = pushTransaction(world, member);
  const answer = (approved: boolean, nonce: string): Parcel => ({
    content: JSON.stringify({ transactionId: transaction.id, approved }),
    nonce,
  });
  const refusal = sign('answer', answer(false, '1'), DEVICE_SECRET);

  await post(pathOf('answer'), answer(true, '2'));
  await post(pathOf('answer'), sign('answer', answer(true, '3'), '22'.repeat(32)));
  await post(pathOf('answer'), { ...refusal, ...answer(true, '4') });
  expect(transaction.answer).toBeUndefined();

  await post(pathOf('answer'), refusal);
  expect(transaction.answer).toBe('refused');
  expect((await post(pathOf('answer'), refusal)).status).toBe(400);
});

it('lets no stranger remove a binding', async () => {
  const { world, member, post } = await worldWithDevice();

  await post(Endpoints.SecureSdkAuth.DeleteAllDevices, { uyeId: member.memberNo });

  expect(world.bindings).toHaveLength(1);
});
