/*
 * Exercises the purchase of a report about another party, from the checks of single fields to the
 * result page. One test asks the form's schema directly. The others call open() first, fill in the
 * form as a logged-in member, and then look at the screen, the params passed on, or the requests
 * that reached the test backend.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { ScreenVariant } from '@/features/reports/products';
import { getCurrentScreen, goBack, navigate } from '@/navigation/navigationService';
import { GENERIC_ERROR_TEXT } from '@/services/api/apiError';
import { dayjs } from '@/services/calendar';
import { Endpoints } from '@/services/endpoints';
import { t } from '@/services/translations/i18n';
import { addReport } from '@backend/world/reports';
import { connectBackend } from '@test/connectBackend';
import { press, pressText, reach, typeInto, typeIntoField } from '@test/memberSteps';
import { approveAgreements, shownResult } from '@test/purchase';
import { move, renderNavigator, shownParams } from '@test/renderNavigator';

import { otherPartySchema } from '../PurchaseFormOtherForm/otherPartyFields';

const { CheckMember, Requests, SameDayControlRequest } = Endpoints.Report;
/**
 * Matched by its beginning, so the rest of the id may vary; goOn reads the full id from the
 * element it finds.
 */
const CONTINUE = /^purchase_for_someone_else_btn_continue/;
const TAX_NUMBER = 'Vergi Kimlik Numarası';
const PHONE = 'phoneNumber';
/**
 * The backend has a member with this tckn, whom a test below looks up in its world.
 */
const MERT = { tckn: '30000000014', phone: '5002223344' };

/**
 * Waits for the identity field, so that typing starts only when the form is drawn. The backend is
 * returned for the tests that alter its answers or read its requests.
 */
async function open(screenVariant: ScreenVariant = 'riskReport') {
  const backend = await connectBackend();
  await renderNavigator({ link: 'operations', loggedIn: { backend } });
  await move(() => navigate('PurchaseForSomeoneElse', { screenVariant }));
  await screen.findByLabelText('T.C. Kimlik Numarası');
  return backend;
}

/**
 * The birth date is the same for everyone typed here; the request for the member check carries it
 * as '14031988'.
 */
async function typePerson({ tckn, phone }: typeof MERT) {
  await typeInto('T.C. Kimlik Numarası', tckn);
  await typeIntoField('birthDate', '14.03.1988');
  await typeIntoField(PHONE, phone);
}

const goOn = () => press(screen.getByTestId(CONTINUE).props.testID);

/**
 * Counted from the current day, so the age limit is met exactly whenever the tests run:
 * bornAgo(18) is just old enough, and bornAgo(18, 1) is a day too young.
 */
const bornAgo = (years: number, daysLater = 0) =>
  dayjs().subtract(years, 'year').add(daysLater, 'day').format('DD.MM.YYYY');

// An undefined message means that the field passes. The two full identity numbers differ only in
// the last digit: one ending in 7 is invalid, while the one ending in 6 is valid but is the number
// that the schema was told to refuse.
it.each([
  ['tcIdentityNumber', '', 'TCKN 11 haneli olmalıdır.'],
  ['tcIdentityNumber', '10000000147', "Lütfen geçerli TCKN'nizi girin."],
  ['tcIdentityNumber', '10000000146', 'own'],
  ['birthDate', '', 'Bu alan boş bırakılamaz.'],
  ['birthDate', '14.03.____', 'Lütfen geçerli bir değer giriniz.'],
  ['birthDate', bornAgo(18, 1), 'En az 18 yaşında olmalısınız.'],
  ['birthDate', bornAgo(18), undefined],
  ['phoneNumber', '+90 (500) 222', 'Gsm Numarası 10 hane olmalıdır.'],
])('answers %s %p with %p', async (field, text, message) => {
  // The second argument holds the number that may not be entered and the message for it.
  const schema = otherPartySchema('personal', { number: '10000000146', message: 'own' }, t);
  // validateAt rejects when the field fails, so a rejection becomes its message and a pass becomes
  // undefined, and one expectation serves both.
  const said = await schema.validateAt(field, { [field]: text }).then(
    () => undefined,
    (failure: Error) => failure.message,
  );
  expect(said).toBe(message);
});

it("buys a report about a person, which then waits for that person's consent", async () => {
  const backend = await open();
  await typePerson(MERT);
  await goOn();
  await pressText('Bakiyenden Öde');
  await press('credit_score_payment_method_btn_riskReport_button');
  expect(await screen.findByText('M*** A****')).toBeOnTheScreen();
  await approveAgreements();
  await press('credit_score_information_btn_riskReport_button');

  // Of the number typed as 5002223344, only the prefix and the last two digits may be shown.
  expect(await shownResult()).toEqual(['Rapor Talebiniz Oluşturuldu', expect.stringContaining('+90 (500) *** ** 44')]);
  // The first request to each path is compared. The same person goes under a different field name
  // in each, and the product id is a number in the same-day check but a text in the other two.
  expect([CheckMember, SameDayControlRequest, Requests].map(path => backend.requests(path)[0]?.body)).toMatchObject([
    { productId: '4', tckn: MERT.tckn, thirdPersonPhoneNo: MERT.phone, birthday: '14031988' },
    { productId: 4, requestedTckn: MERT.tckn },
    { productId: '4', confirmationType: 'S', thirdPersonTckn: MERT.tckn },
  ]);
  expect(backend.world.reportRequests).toMatchObject([{ state: 'waiting' }]);
});

it('holds the button after a refusal until a field changes, and stops when the same-day check fails', async () => {
  // This variant has no choice of a company, which the next line confirms.
  const backend = await open('veltoraCreditScore');
  expect(screen.queryByText('Firma')).toBeNull();
  await typePerson({ ...MERT, phone: '5009999999' });
  await goOn();
  await screen.findByText('Girdiğiniz bilgiler doğrulanamadı.');
  expect(screen.getByTestId(CONTINUE)).toBeDisabled();

  // Dropped only after the first refusal, so that the second attempt passes the member check and
  // fails at the same-day one.
  backend.drop(SameDayControlRequest);
  await typeIntoField(PHONE, '');
  await typeIntoField(PHONE, MERT.phone);
  await goOn();
  expect(await screen.findByText(GENERIC_ERROR_TEXT)).toBeOnTheScreen();
  // A same-day check without an answer must not count as permission to go on.
  expect(getCurrentScreen()).toBe('PurchaseForSomeoneElse');
});

it("warns of today's report about the same party, goes on at will, and is empty on the way back", async () => {
  const backend = await open();
  const { members } = backend.world;
  // Puts a report about the same person into the backend, so that the same-day check has something
  // to find.
  addReport(members[0]!, 4, { about: members.find(({ tckn }) => tckn === MERT.tckn) });
  await typePerson(MERT);
  await goOn();
  await screen.findByText(/^Bugün içinde Veltora Risk Raporu almıştınız son/);
  // The text may occur more than once on the screen, so the last match is pressed.
  await move(() => fireEvent.press(screen.getAllByText('Yeni Rapor Al').at(-1)!));

  await reach('CreditScorePaymentMethod');
  expect(shownParams()).toMatchObject({ purchaseForOther: { formData: { tcIdentityNumber: MERT.tckn } } });
  // The next step has received the number, yet the form must have dropped it by the time the
  // member returns.
  await move(goBack);
  expect(screen.getByLabelText('T.C. Kimlik Numarası').props.value).toBe('');
});

it('keeps a company only with the number that it was found for', async () => {
  const backend = await open();
  await pressText('Firma');
  await typeInto(TAX_NUMBER, '1234567890');
  await screen.findByText(/^Yılmaz Tekstil/);

  // The name found for the first number must be gone once another is typed, or the purchase could
  // go on with a company that does not belong to the number.
  await typeInto(TAX_NUMBER, '1111111111');
  expect(screen.queryByText(/^Yılmaz Tekstil/)).toBeNull();
  await goOn();
  await screen.findByText('Nasıl Üye Olunur?');
  // The attempt ends before the same-day check, with an offer to show how to become a member.
  expect(backend.requests(SameDayControlRequest)).toEqual([]);
  await pressText('Nasıl Üye Olunur?');
  await reach('RegisterBusiness');

  // The form starts afresh after the way back, so the company has to be chosen again.
  await move(goBack);
  await pressText('Firma');
  await typeInto(TAX_NUMBER, '9876543210');
  await screen.findByText(/^Ege Zeytin/);
  await goOn();
  // The params change only after the requests behind the button have been answered, hence the
  // wait. The number and the company's name must arrive together.
  await waitFor(() =>
    expect(shownParams()).toMatchObject({
      purchaseForOther: {
        formData: { taxNumber: '9876543210' },
        checkMemberResult: { firmaUnvan: expect.stringMatching(/^Ege/) },
      },
    }),
  );
});
