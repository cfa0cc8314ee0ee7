/*
 * Takes a free port with one back end, then asks a second for it.
 */
import { startBackend } from './startBackend';

it('refuses a port that is taken', async () => {
  const first = await startBackend();
  await expect(startBackend({ port: Number(new URL(first.address).port) })).rejects.toMatchObject({
    code: 'EADDRINUSE',
  });
  await first.stop();
});
