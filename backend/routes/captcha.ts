/*
 * Makes and checks two kinds of captcha, a text to type and a puzzle piece to drag. Making one
 * stores its answer in world.captchas under the tckn, in place of an earlier one of either kind,
 * and checking marks that entry as solved. A check must therefore follow the making and name the
 * id of the latest captcha.
 */
import { randomInt } from 'node:crypto';

import type {
  CaptchaConfirmationRequest,
  CaptchaRequest,
  PuzzleCaptchaData,
  TextCaptchaData,
  VerifyCaptchaRequest,
} from '@/features/auth/authTypes';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { Endpoints } from '@/services/endpoints';

import type { Api } from '../api';
import { accepted, refused } from '../envelope';
import { PUZZLE, puzzlePictures } from '../pictures/puzzlePictures';
import { DRAWABLE_CHARACTERS, textPicture } from '../pictures/textPicture';
import { captchaDueFrom, findMember } from '../world/credentials';

/** How far from the gap the piece may be let go, in the picture's own units. */
const TOLERANCE = 6;

const WRONG_TEXT = refused('E753', 'Güvenlik kodu hatalı.', 'The security code is wrong.');
const WRONG_PLACE = refused('E752', 'Parça doğru yere yerleştirilmedi.', 'The piece is not in its place.');
const NOT_NEEDED = refused('E758', 'Güvenlik kontrolü gerekmiyor.', 'No security check is needed.');

/**
 * The upper bound is exclusive, so ids run from 1 to 999,999,999.
 */
const newCaptchaId = () => randomInt(1, 1_000_000_000);

export function captchaRoutes(api: Api) {
  api.open<CaptchaRequest, TextCaptchaData>(Endpoints.Captcha.CreateCaptcha, ({ body, world }) => {
    const id = newCaptchaId();
    const answer = Array.from({ length: 4 }, () => DRAWABLE_CHARACTERS[randomInt(DRAWABLE_CHARACTERS.length)]).join('');
    world.captchas.set(body.tckn ?? '', { kind: 'text', id, answer, solved: false });
    return { ...accepted, captchaId: id, captchaByteDataStr: textPicture(answer) };
  });

  api.open<VerifyCaptchaRequest, ApiResponseEnvelope>(Endpoints.Captcha.VerifyCaptcha, ({ body, world }) => {
    const captcha = world.captchas.get(body.tckn ?? '');
    // A missing captcha fails the first comparison, and the answer must match exactly, upper and
    // lower case included. A wrong answer leaves the captcha in place, so it can be tried again.
    if (captcha?.kind !== 'text' || captcha.id !== body.captchaId || captcha.answer !== body.cevap) return WRONG_TEXT;
    captcha.solved = true;
    return accepted;
  });

  api.open<CaptchaRequest, PuzzleCaptchaData>(Endpoints.Auth.Captcha, ({ body, world }) => {
    const member = findMember(world, body);
    // An unknown person and a member from whom no puzzle is due get the same reply.
    if (!member || captchaDueFrom(member) !== 'puzzle') return NOT_NEEDED;
    const id = newCaptchaId();
    // The gap starts in the right two thirds of the picture and ends more than 10 units before its
    // edge. randomInt throws on fractions, so the width must be divisible by 3.
    const gapX = randomInt(PUZZLE.width / 3, PUZZLE.width - PUZZLE.piece - 10);
    const gapY = randomInt(40, PUZZLE.height - PUZZLE.piece - 30);
    world.captchas.set(member.tckn, { kind: 'puzzle', id, gapX, solved: false });
    const { background, piece } = puzzlePictures(gapX, gapY);
    return {
      ...accepted,
      captchaId: id,
      puzzleResmi: background,
      puzzleParcasiResmi: piece,
      resimGenislik: PUZZLE.width,
      resimYukseklik: PUZZLE.height,
      parcaResmiGenislik: PUZZLE.piece,
      parcaResmiYukseklik: PUZZLE.piece,
      cevapKoordinatY: gapY,
    };
  });

  api.open<CaptchaConfirmationRequest, ApiResponseEnvelope>(Endpoints.Auth.CaptchaConfirmation, ({ body, world }) => {
    const captcha = world.captchas.get(body.tckn ?? '');
    if (captcha?.kind !== 'puzzle' || captcha.id !== body.captchaId) return WRONG_PLACE;
    // The division brings the drop position back from the enlarged picture to its own units: 300
    // at a scale of 1.5 is 200, which passes for gaps from 194 to 206. The result is stored either
    // way, so a later wrong place undoes an earlier solution.
    captcha.solved = Math.abs(body.cevapKoordinatX / body.buyutmeOrani - captcha.gapX) <= TOLERANCE;
    return captcha.solved ? accepted : WRONG_PLACE;
  });
}
