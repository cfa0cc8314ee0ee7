/*
 * Decides whether a login may go on. `checkCredentials` finds the member, then tests lock, captcha
 * and password in that order, and keeps the count of wrong passwords on the member; `recordLogin`
 * builds the answer after a success. Captchas lie in the world under the `tckn` alone, so a
 * person's own membership and one for a company share a slot.
 */
import { accepted, refused } from '../envelope';
import { fullName, type Member } from './members';
import { addWorldPart } from './parts';
import type { World } from './world';

export type Captcha = { id: number; solved: boolean } & (
  | { kind: 'text'; answer: string }
  | { kind: 'puzzle'; gapX: number }
);

/** How many wrong passwords in a row bring each hurdle. */
export const WRONG_PASSWORDS_FOR = { text: 3, puzzle: 5, lock: 10 };

const WRONG_CREDENTIALS = refused(
  'E034',
  'Lütfen tüm bilgilerinizi kontrol ederek tekrar deneyin.',
  'Please check all your details and try again.',
);

const LOCKED = refused(
  'E600',
  'Çok sayıda hatalı giriş yapıldığı için şifreniz kilitlendi. Lütfen yeni bir şifre belirleyin.',
  'Your password is locked after too many failed logins. Please set a new one.',
);

const captchaRefusal = (kind: Captcha['kind']) =>
  refused(
    kind === 'puzzle' ? 'E756' : 'E757',
    'Kullanıcı bilgileri veya captcha bilgisini hatalı girdiniz. Lütfen girilen değerleri kontrol ediniz.',
    'The user details or the captcha are wrong. Please check what you entered.',
  );

interface Identity {
  tckn?: string;
  vkn?: string;
}

/**
 * A missing `vkn` counts as equal on both sides, so a `tckn` alone finds the person and not the
 * company membership under the same number.
 */
export const findMember = (world: World, { tckn, vkn }: Identity) =>
  world.members.find(member => member.tckn === tckn && (member.company?.vkn ?? '') === (vkn ?? ''));

/**
 * The higher count is tested first: 3 or 4 wrong passwords give `text`, 5 or more give `puzzle`,
 * fewer than 3 nothing.
 */
export function captchaDueFrom({ wrongPasswords }: Member): Captcha['kind'] | undefined {
  if (wrongPasswords >= WRONG_PASSWORDS_FOR.puzzle) return 'puzzle';
  return wrongPasswords >= WRONG_PASSWORDS_FOR.text ? 'text' : undefined;
}

/** The one check behind every way of logging in. A solved captcha pays for one attempt. */
export function checkCredentials(
  world: World,
  identity: Identity,
  isRightPassword: (member: Member) => boolean,
): { member: Member; refusal?: undefined } | { member?: undefined; refusal: ReturnType<typeof refused> } {
  const member = findMember(world, identity);
  if (!member) return { refusal: WRONG_CREDENTIALS };
  // Comes before the password check, so from 10 on even the right password is refused. The tenth
  // wrong one itself still gets `WRONG_CREDENTIALS`.
  if (member.wrongPasswords >= WRONG_PASSWORDS_FOR.lock) return { refusal: LOCKED };

  const due = captchaDueFrom(member);
  const captcha = world.captchas.get(member.tckn);
  // Removed before it is judged, so an unsolved captcha or one of the wrong kind is spent too. The
  // refusal below leaves `wrongPasswords` as it was.
  world.captchas.delete(member.tckn);
  if (due && !(captcha?.solved && captcha.kind === due)) return { refusal: captchaRefusal(due) };

  if (!isRightPassword(member)) {
    member.wrongPasswords += 1;
    member.lastFailedLogin = new Date();
    return { refusal: WRONG_CREDENTIALS };
  }
  member.wrongPasswords = 0;
  return { member };
}

/** What a member is told after a right password. A failed login is told of once. */
export function recordLogin(member: Member) {
  // A right password resets `wrongPasswords` but not this date, so it is read here before it is
  // cleared.
  const { lastFailedLogin } = member;
  member.lastFailedLogin = undefined;
  return {
    ...accepted,
    sealMemberId: String(member.memberNo),
    nameSurname: fullName(member),
    rolId: member.roleId,
    passwordExpired: member.passwordExpired,
    gsmGuncellemeGerekli: member.phoneState === 'outdated',
    securityQuestionId: member.securityQuestion?.id ?? 0,
    minorUpdateHatirlatmaGoster: member.minorUpdateDue ?? false,
    hataliGirisGoster: lastFailedLogin !== undefined,
    lastLoginErrorTime: lastFailedLogin?.toLocaleString('tr-TR') ?? '',
    sonHataliGirisKanal: lastFailedLogin ? 'MOBIL' : '',
  };
}

declare module './world' {
  interface World {
    /** The newest captcha of each identity number. */
    captchas: Map<string, Captcha>;
  }
}

addWorldPart(() => ({ captchas: new Map() }));
