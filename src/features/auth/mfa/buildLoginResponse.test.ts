/*
 * Pins how the login extras and the status reply merge into one login response, with a row per
 * rule: precedence, missing values and flags sent as text.
 */
import { buildLoginResponse } from './buildLoginResponse';

it.each([
  [{}, {}, { errorCode: '', passwordExpired: false, rolId: NaN, securityQuestionId: NaN, sealMemberId: '' }],
  [{}, { durum: 'PIN_EXPIRED', uyeId: 7 }, { errorCode: 'E000', passwordExpired: true, sealMemberId: '7' }],
  [
    { errorCode: 'E034', uyeId: '8' },
    { durum: 'PIN_EXPIRED', uyeId: 7 },
    { errorCode: 'E034', sealMemberId: '8' },
  ],
  [{ guvenlikSorusuId: '' }, {}, { securityQuestionId: NaN }],
  [{ guvenlikSorusuId: '0', rolId: '5' }, {}, { securityQuestionId: 0, rolId: 5 }],
  [
    { gsmGuncellemeGerekli: 'false', hataliGirisGoster: 'true' },
    {},
    { gsmGuncellemeGerekli: false, hataliGirisGoster: true },
  ],
  [{ sonHataliGirisKanal: 'WEB - null' }, {}, { sonHataliGirisKanal: '' }],
  [{ sonHataliGirisKanal: 'WEB' }, {}, { sonHataliGirisKanal: 'WEB' }],
])('reads the extras %j with the status %j', (extras, statusReply, expected) => {
  // toMatchObject checks only the fields a row names and takes NaN as equal to NaN, so a row can
  // leave out whatever it is not about.
  expect(buildLoginResponse(extras, statusReply)).toMatchObject(expected);
});
