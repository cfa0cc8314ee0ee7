/*
 * Runs two hooks without a page of their own and judges them by what they leave behind: the
 * stepper by its active step and its exit callback, the error handler by the message in the store.
 * `result.current` is read afresh after each `act`, since a redraw may replace what the hook gave
 * before.
 */
import { act } from '@testing-library/react-native';

import { setError } from '@/store/errorSection';
import { pressBackButton } from '@test/platform/backButton/backButton';
import { renderController } from '@test/renderScreen';

import { useErrorHandle } from './useErrorHandle';
import { useStepperAction } from './useStepperAction';

describe('useStepperAction', () => {
  const steps = ['A', 'B', 'C'];

  it('stops at both ends, and takes the back key for its steps', () => {
    const onExistAtFirst = jest.fn();
    const { result } = renderController(() => useStepperAction({ steps, initial: 'B', onExistAtFirst }));
    act(() => result.current.next());
    act(() => result.current.next());
    expect(result.current).toMatchObject({ active: 'C', isLast: true });

    // The presses go C to B, B to A, then find no earlier step: the third leaves A standing and
    // runs the callback. Checking at the top of each round shows that neither of the first two
    // presses ran it.
    for (const active of ['B', 'A', 'A']) {
      expect(onExistAtFirst).not.toHaveBeenCalled();
      act(() => expect(pressBackButton()).toBe(true));
      expect(result.current.active).toBe(active);
    }
    expect(onExistAtFirst).toHaveBeenCalledTimes(1);
  });

  it.each([
    ['Z', 'A'],
    ['C', 'A'],
    ['B', 'B'],
  ])('asked for %s while C is forbidden, stands on %s', (target, active) => {
    const { result } = renderController(() =>
      useStepperAction({ steps, initial: 'A', canLeave: (_, to) => to !== 'C', onExistAtFirst: jest.fn() }),
    );
    act(() => result.current.goTo(target));
    expect(result.current.active).toBe(active);
  });
});

describe('useErrorHandle', () => {
  // 500 passes the `>= 400` test, so the general text wins over the fallback.
  // `Number('FETCH_ERROR')` is NaN, which fails it, so the fallback is used. The last two rows
  // have no `status` and bypass `setDispatch`, hence no prefix.
  it.each([
    [{ status: 500, data: { fault: 'Arıza' } }, 'Bölüm: Beklenmedik bir hata oluştu.'],
    [{ status: 'FETCH_ERROR', error: 'TypeError: fetch failed' }, 'Bölüm: Alınamadı'],
    [{ status: 'PARSING_ERROR', error: 'SyntaxError', data: '<html>' }, 'Bölüm: Alınamadı'],
    [new Error('bug'), 'Beklenmedik bir hata oluştu.'],
    [undefined, 'Beklenmedik bir hata oluştu.'],
  ])('turns %j into "%s"', (error, message) => {
    const setDispatch = (text: string) => setError(`Bölüm: ${text}`);
    const { result, store } = renderController(() => useErrorHandle({ setDispatch }));
    act(() => result.current(error, 'Alınamadı'));
    expect(store.getState().error.message).toBe(message);
  });
});
