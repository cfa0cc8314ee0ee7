import { LINKING_SCREENS } from '@/navigation/links/linkTables';

import { logIn } from './logIn';
import { test } from './phoneTest';

const LINKS = Object.keys(LINKING_SCREENS).map(pattern => pattern.replace(/\/:\w+\?$/, '').replace(/:\w+$/, '1'));
const BROKEN = /Sayfa yüklenemedi|\b(undefined|null|NaN)\b|Invalid Date|\[object |\{\{/;

test.slow();

test('every link opens a sound page', async ({ phone }) => {
  await logIn(phone);
  for (const link of LINKS) {
    await phone.open('dashboard');
    await phone.open(link);
    const text = phone.read();
    if (!text || BROKEN.test(text)) phone.faults.push(`${link}: ${text || 'nothing is drawn'}`);
    await phone.photograph(link.replace(/\W+/g, '-'));
  }
});
