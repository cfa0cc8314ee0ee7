import { serializedRtkError } from './serializedRtkError';

it.each([
  [undefined, ''],
  [{ message: 'Aborted' }, 'Aborted'],
  [{ message: '' }, 'Bilinmeyen Hata!'],
  [{ status: 500, data: { errorMessage: 'Birinci', hataMesaji: 'İkinci' } }, 'Birinci'],
  [{ status: 500, data: { errorMessage: '', hataMesaji: 'İkinci' } }, ''],
  [{ status: 500, data: { hataMesaji: 'İkinci' } }, 'İkinci'],
  [{ status: 'PARSING_ERROR', data: '<html>', error: 'SyntaxError' }, 'SyntaxError'],
  [{ status: 404, data: {} }, 'Hata: 404'],
])('tells %j as %p', (failure, text) => expect(serializedRtkError(failure)).toBe(text));
