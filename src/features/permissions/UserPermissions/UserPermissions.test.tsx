/*
 * Checks the exception lists at two levels. readGiven is called directly for the order of rows and
 * for a half-refused reply, while the screen is opened by link against a test backend for loading,
 * deleting and failing. Where a test needs a certain reply, it sets it on the backend before
 * rendering.
 */
import { screen } from '@testing-library/react-native';

import { onToast } from '@/components/Toast/showToast';
import { Endpoints } from '@/services/endpoints';
import { connectBackend } from '@test/connectBackend';
import { press, pressText } from '@test/memberSteps';
import { renderNavigator } from '@test/renderNavigator';

import { readGiven } from './exceptionLists';

const { UserPermissions, PermissionsToMe, RemoveUserPermission } = Endpoints.Permission;
/**
 * The id ends in the card's position, so after a deletion it names whichever card is then first.
 */
const FIRST_CARD = 'user_permissions_card_userPermissionCard_0';

const toasts = jest.fn();
// The listener is registered once for the whole run, and the calls are cleared before each test so
// that a check for no toast sees only its own.
onToast(({ text1 }) => toasts(text1));
beforeEach(() => toasts.mockClear());

/**
 * The end date comes before the start date here, unlike on the card. The name returns from
 * readGiven as maskedInfo.
 */
const entry = (name: string, consentEndDate?: string, consentStartDate?: string, prefProfileId?: number) => ({
  name,
  consentEndDate,
  consentStartDate,
  prefProfileId,
});
const reply = (...permissionProfileBeanList: ReturnType<typeof entry>[]) => ({
  errorCode: 'E000',
  permissionProfileBeanList,
});

/**
 * The card's action only opens the confirmation; pressing "Sil" sends the deletion.
 */
async function deleteFirst() {
  await press(`${FIRST_CARD}_action_button`);
  await pressText('Sil');
}

it('orders by end, missing ones first, then by start, then by id, risk before cheque', () => {
  // The names spell the expected order. The ends of a and b cannot be read as day, month, year (b
  // is 31 February), so they count as missing and come first, risk before cheque. Of the four that
  // end on 15.06.2025, c starts earliest, d has id 3, and e and f share id 9, so the risk row e
  // leads. g ends last.
  const risk = reply(entry('g', '01012026'), entry('e', '15062025', '02012025', 9), entry('a', '2025-01-01'));
  const cheque = reply(entry('f', '15062025', '02012025', 9), entry('d', '15062025', '02012025', 3));
  cheque.permissionProfileBeanList.push(entry('c', '15062025', '31122024', 10), entry('b', '31022025'));
  const { rows } = readGiven({ risk, cheque });

  expect(rows.map(({ face }) => face.maskedInfo).join('')).toBe('abcdefg');
  // A readable date is written with dots, while an unreadable one is shown as it came.
  expect([rows[6], rows[0]].map(row => row?.face.endDate)).toEqual(['01.01.2026', '2025-01-01']);
  // Values missing from the entry go out as null in the removal body.
  expect(rows[0]?.removal).toEqual({ reportType: '2', permissionId: null, prefProfileId: null, consentType: null });
});

it('keeps the risk rows beside the message of a refused cheque reply', () => {
  const list = readGiven({ risk: reply(entry('a')), cheque: { errorCode: 'X1', hataMesaji: 'Çekler yok.' } });
  expect(list).toMatchObject({ rows: [{ face: { maskedInfo: 'a' } }], chequeRefusal: 'Çekler yok.' });
});

it('lists both directions, risk first, and deletes what was given', async () => {
  const backend = await connectBackend();
  const { id } = backend.world.members[0]!.exceptions[0]!;
  await renderNavigator({ link: 'user-permissions', loggedIn: { backend } });
  await screen.findByText('Onay Verdiklerim (2)');
  // Two requests fill one tab: '2' asks for the risk rows and '1' for the cheque rows.
  expect(backend.requests(UserPermissions).map(({ body }) => body?.reportType)).toEqual(['2', '1']);

  await deleteFirst();
  await screen.findByText('Onay Verdiklerim (1)');
  // The numeric id is expected as a string in the body.
  expect(backend.requests(RemoveUserPermission)[0]?.body).toMatchObject({ reportType: '2', prefProfileId: `${id}` });
  expect(toasts).toHaveBeenCalledWith('Tanımlı istisna silindi');

  await pressText('Onay Aldıklarım (4)');
  // The pattern has the start date follow the TCKN directly, so it also proves that no empty VKN
  // line is drawn.
  expect(await screen.findByTestId(FIRST_CARD)).toHaveTextContent(/^Selin KoçTCKN: 40000000082Başlangıç/);
  expect(screen.queryByTestId(`${FIRST_CARD}_action_button`)).toBeNull();
});

// The replies are a code with a message, a message without a code, and an empty body. None may
// pass for success, and the last has no words, so the fixed sentence appears.
it.each([
  [{ errorCode: 'X1', hataMesaji: 'Silinemedi.' }, 'Silinemedi.'],
  [{ errorMessage: 'Şu anda silinemez.' }, 'Şu anda silinemez.'],
  [{}, 'İşleminizin sonucu alınamadı. Lütfen tekrar deneyin.'],
])('reports the reply %j as a failed deletion, until the next load', async (body, message) => {
  const backend = await connectBackend();
  backend.answer(RemoveUserPermission, body);
  await renderNavigator({ link: 'user-permissions', loggedIn: { backend } });
  await deleteFirst();
  await screen.findByText(message);
  expect(toasts).not.toHaveBeenCalled();

  // The retry loads the list again, which brings the cards back and removes the message.
  await pressText('Tekrar Dene');
  await screen.findByTestId(FIRST_CARD);
  expect(screen.queryByText(message)).toBeNull();
});

it('never shows a list that was refused or empty-bodied as having no rows', async () => {
  const backend = await connectBackend();
  backend.answer(UserPermissions, { errorCode: 'X1', hataMesaji: 'Liste yok.' });
  // An empty body has neither a list nor an error code, and must lead to the unexpected-error text
  // and not to the empty one.
  backend.answer(PermissionsToMe, {});
  await renderNavigator({ link: 'user-permissions', loggedIn: { backend } });
  await screen.findByText('Liste yok.');
  await pressText('Onay Aldıklarım');
  expect(await screen.findByText(/^Beklenmeyen bir hata/)).toBeOnTheScreen();
});
