/*
 * Tests the contact form on two levels: a guest's values directly against the schema, and a
 * member's letter through the rendered app up to the request that the backend gets. openAsMember
 * logs a member in, opens the page and types a first letter, so the member tests start from a
 * filled description.
 */
import { screen } from '@testing-library/react-native';

import { navigate } from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { setLoginResponse } from '@/store/authSection';
import { aMember } from '@backend/world/members';
import { connectBackend } from '@test/connectBackend';
import { pressText, typeInto } from '@test/memberSteps';
import { move, renderNavigator } from '@test/renderNavigator';

import { writeToUsSchema } from './writeToUsForm';

jest.mock('@/features/dashboard/Dashboard/Dashboard', () => ({ Dashboard: () => null }));

const { SendMail } = Endpoints.Contact;

async function openAsMember(email: string) {
  const backend = await connectBackend({ members: [aMember({ email })] });
  await renderNavigator({ loggedIn: { backend }, actions: [setLoginResponse({ nameSurname: 'Ayşe Kaya-Demir' })] });
  await move(() => navigate('WriteToUs'));
  await typeInto('Açıklama', 'Merhaba!\nBir sorum var.');
  return backend;
}

// Each row spoils one field of a letter that is otherwise valid. '10000000147' has the right
// length and differs from the good number in its last digit, so validateTCKN has to refuse it.
it.each([
  [{ nameSurname: 'Ayşe 2' }, 'Lütfen sadece harf ve boşluk karakterleri kullanın.'],
  [{ nameSurname: '' }, 'common.emptyfield.error'],
  [{ tckn: '' }, 'common.invalidtckn.error'],
  [{ tckn: '10000000147' }, 'common.invalidtckn.error'],
  [{ eposta: 'a+b@example.com' }, 'common.incorrectvalue.error'],
  [{ description: '' }, 'common.emptyfield.error'],
  [{ description: 'a'.repeat(301) }, 'helpcontactus.descriptionmaxcount'],
])("refuses a guest's %j", async (fault, message) => {
  const letter = {
    nameSurname: 'Ayşe Kaya',
    tckn: '10000000146',
    eposta: 'a@example.com',
    description: 'Selam',
    ...fault,
  };
  // If the letter passed, errors would be the letter itself and errors[0] undefined, so the test
  // would fail.
  const errors = await writeToUsSchema(false)
    .validate(letter, { abortEarly: false })
    .catch(error => error.errors);
  expect(errors[0]).toBe(message);
});

// The hyphen in 'Ayşe Kaya-Demir' would fail the guest schema, which a member's letter does not go
// through.
it("sends a member's letter whatever their name, with plain marks, and drops a change with a foreign character whole", async () => {
  const backend = await openAsMember('ayse@example.com');
  await typeInto('Açıklama', 'Merhaba!\nAyşe’nin bir sorusu var…');
  // '#' is outside PLAIN_TEXT, so the text typed before must stay and be the one that is sent.
  await typeInto('Açıklama', 'Yeni metin #1');
  await pressText('Gönder');
  await screen.findByText('Mesajınız başarıyla iletildi. Katkınız için teşekkür ederiz.');
  expect(backend.requests(SendMail)[0]?.body).toMatchObject({
    adSoyad: 'Ayşe Kaya-Demir',
    tckn: '10000000146',
    eposta: 'ayse@example.com',
    icerik: "Merhaba!\nAyşe'nin bir sorusu var...",
    uygulamaVersiyon: '1.4.0',
    cihazId: 'test-device',
  });
});

it('tells a member without e-mail why nothing is sent', async () => {
  const backend = await openAsMember('');
  await pressText('Gönder');
  // The description is valid, so it is the empty address, looked at after validation, that stops
  // the letter.
  await screen.findByText('Lütfen E-Posta adresinizi doğrulayın');
  expect(backend.requests(SendMail)).toEqual([]);
});

it('keeps the letter and names the limit when too many were sent', async () => {
  const backend = await openAsMember('ayse@example.com');
  backend.fail(SendMail, 429);
  await pressText('Gönder');
  await screen.findByText(/Mesaj gönderme sınırına ulaştınız/);
  // The form is emptied after a successful send alone, so the text must still be there.
  expect(screen.getByLabelText('Açıklama')).toHaveDisplayValue('Merhaba!\nBir sorum var.');
});
