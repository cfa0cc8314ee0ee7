/*
 * Checks that the latest failed login wins in either order, that a missing time is dropped, and
 * that an unreadable text is passed over unless it comes first.
 */
import { accepted } from '@backend/envelope';

import { readActiveDevices } from './activeDevices';

const [EARLY, LATE] = ['2024-05-01T10:00:00', '2024-05-03T08:30:00'];

it.each([
  [[], undefined],
  [[EARLY, LATE], '03/05/2024 08:30'],
  [[LATE, EARLY, 'dün'], '03/05/2024 08:30'],
  [['dün', LATE], 'dün'],
  [[undefined, EARLY], '01/05/2024 10:00'],
])('takes of the failed logins %j the latest, %p', (times, shown) => {
  const basarisizLoginGecmisi = times.map(loginTarihi => ({ loginTarihi }));
  expect(readActiveDevices({ ...accepted, cihazlar: [], basarisizLoginGecmisi })).toEqual({
    devices: [],
    lastFailedLogin: shown,
  });
});
