import { serializedRtkError } from './serializedRtkError';

it.each([
  [undefined, ''],
  [{ message: 'Aborted' }, ''],
  [{ status: 500, data: { errorMessage: 'Birinci', hataMesaji: 'İkinci' } }, 'Birinci'],
  [{ status: 500, data: { errorMessage: '', hataMesaji: 'İkinci' } }, 'İkinci'],
  [{ status: 500, data: { hataMesaji: 'İkinci' } }, 'İkinci'],
  [{ status: 'PARSING_ERROR', data: '<html>', error: 'SyntaxError' }, ''],
  [{ status: 404, data: {} }, ''],
])('tells %j as %p', (failure, text) => expect(serializedRtkError(failure)).toBe(text));
