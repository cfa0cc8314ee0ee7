/*
 * Runs a puzzle from its request to its ending. `confirm` sends the released offset and sets a
 * result; after a pause, `solved` ends the puzzle as passed, while `missed` unlocks the slider and
 * requests a new one. Endings go through `close`, which puts the outcome in the store before going
 * back, so that the page underneath can act on it.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { useWhenShown } from '@/components/screenHooks/useWhenShown';
import { useResponsive } from '@/components/theme/useResponsive';
import { goBack } from '@/navigation/navigationService';
import { isSuccess } from '@/services/api/envelope';
import { ERROR_CODES } from '@/services/api/errorCodes';
import { t } from '@/services/translations/i18n';
import { type AuthState, setPuzzleEnding } from '@/store/authSection';
import { clearError } from '@/store/errorSection';
import { useAppStore } from '@/store/hooks';

import type { CaptchaParams } from '../authRoutes';
import { useCaptchaConfirmationMutation, useCaptchaMutation } from '../authService';
import type { PuzzleCaptchaData } from '../authTypes';

export type PuzzleStatus = 'waiting' | 'checking' | 'solved' | 'missed';

const CANNOT_GO_ON = 'E100';
const RESULT_SHOWN_MS = 3000;

/**
 * One factor for sizes and position keeps the piece in its place: at scale 1.5 a width of 300
 * becomes 450 and a top of 40 becomes 60. A missing measure counts as 0.
 */
const scaled = (puzzle: PuzzleCaptchaData, scale: number) => ({
  picture: puzzle.puzzleResmi,
  piece: puzzle.puzzleParcasiResmi,
  width: (puzzle.resimGenislik ?? 0) * scale,
  height: (puzzle.resimYukseklik ?? 0) * scale,
  pieceWidth: (puzzle.parcaResmiGenislik ?? 0) * scale,
  pieceHeight: (puzzle.parcaResmiYukseklik ?? 0) * scale,
  pieceTop: (puzzle.cevapKoordinatY ?? 0) * scale,
});

export type CaptchaFields = ReturnType<typeof scaled>;

export function useCaptcha({ tckn, vkn, transactionType, isRepeat }: CaptchaParams) {
  const store = useAppStore();
  const whenShown = useWhenShown();
  const { scaleMax } = useResponsive();
  const [createPuzzle] = useCaptchaMutation();
  const [confirmPuzzle] = useCaptchaConfirmationMutation();
  const [puzzle, setPuzzle] = useState<PuzzleCaptchaData>();
  const [status, setStatus] = useState<PuzzleStatus>('waiting');
  const hasOpened = useRef(false);
  const request = { islemKodu: transactionType, tckn, vkn };

  /** A reply may come after the member has gone back: nothing follows then. Under another page the puzzle waits. */
  const close = (ending: AuthState['puzzleEnding']) =>
    whenShown(() => {
      store.dispatch(setPuzzleEnding(ending));
      goBack();
    });

  const repeatLogin = () => close('passed');

  // `||` lets an empty store message fall through to the general text, just as null does.
  const giveUp = (reason?: string) => close({ failure: reason ?? (store.getState().error.message || t(CANNOT_GO_ON)) });

  // The old error is cleared first because `giveUp` may read the store's message. With no reply, a
  // puzzle already on screen stays usable. Other refusals than `CANNOT_GO_ON` send the member back
  // to repeat the login, but on a repeat they give up, which keeps login and puzzle from calling
  // each other endlessly.
  async function callCaptchaServiceAndSetState() {
    store.dispatch(clearError());
    const { data } = await createPuzzle(request);
    if (isSuccess(data)) setPuzzle(data);
    else if (!data && puzzle) return;
    else if (!data || data.hataKodu === CANNOT_GO_ON) giveUp();
    else if (isRepeat) giveUp(t(ERROR_CODES.PUZZLE_CAPTCHA_CONFIRMATION));
    else repeatLogin();
  }

  // Setting `checking` first locks the slider and the refresh button during the request. The
  // offset is measured on the enlarged picture, so the scale is sent with it.
  async function confirm(offset: number, milliseconds: number) {
    setStatus('checking');
    const { data } = await confirmPuzzle({
      ...request,
      captchaId: puzzle?.captchaId ?? 0,
      cozumSuresi: milliseconds,
      buyutmeOrani: scaleMax,
      cevapKoordinatX: offset,
    });
    if (isSuccess(data)) setStatus('solved');
    else if (data?.hataKodu === ERROR_CODES.PUZZLE_CAPTCHA_UNVERIFIED) setStatus('missed');
    else if (data?.hataKodu === ERROR_CODES.NO_CAPTCHA_VERIFIY_REQUIRED) repeatLogin();
    else giveUp();
  }

  // The ref keeps a second run of the effect, as in React's strict mode, from requesting another
  // puzzle.
  const open = useEffectEvent(() => {
    if (hasOpened.current) return;
    hasOpened.current = true;
    Keyboard.dismiss();
    void callCaptchaServiceAndSetState();
  });
  useEffect(() => open(), []);

  // As an effect event it reads the latest values without being a dependency, so a render during
  // the pause does not restart the timer.
  const goOnAfterResult = useEffectEvent(() => {
    if (status === 'solved') return repeatLogin();
    setStatus('waiting');
    void callCaptchaServiceAndSetState();
  });
  useEffect(() => {
    if (status !== 'solved' && status !== 'missed') return undefined;
    const timer = setTimeout(goOnAfterResult, RESULT_SHOWN_MS);
    return () => clearTimeout(timer);
  }, [status]);

  return { captchaFields: puzzle && scaled(puzzle, scaleMax), status, callCaptchaServiceAndSetState, confirm };
}
