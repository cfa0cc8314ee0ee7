import { outcomeOfWrite } from './writeOutcome';

it.each([
  [{ error: { status: 'FETCH_ERROR' } }, 'unknown'],
  [{ error: { status: 'TIMEOUT_ERROR' } }, 'unknown'],
  [{ error: { status: 'PARSING_ERROR', originalStatus: 200 } }, 'unknown'],
  [{ error: { status: 500, data: { message: 'Internal error' } } }, 'unknown'],
  [{ error: { status: 504 } }, 'unknown'],
  [{ error: { status: 500, data: { errorCode: 'E042' } } }, 'refused'],
  [{ error: { status: 'PARSING_ERROR', originalStatus: 413 } }, 'refused'],
  [{ error: { status: 420 } }, 'refused'],
  [{ reply: {} }, 'unknown'],
  [{ reply: { errorCode: 'E000', errorMessage: 'Tamam' } }, 'unknown'],
  [{ reply: { errorCode: 'P001' } }, 'refused'],
  [{ reply: { errorMessage: 'Olmaz' } }, 'refused'],
])('calls a write that got %j and no yes %s', (answer, outcome) => {
  expect(outcomeOfWrite(answer, false)).toBe(outcome);
});
