import type { CheckControlInfo } from '@/features/cheques/chequeTypes';

import { byLetter, readDecisions, type DrawerStatus, type StatusDisplay } from '../drawerStatus';

type Look = Omit<StatusDisplay, 'value'>;

// The disc has the card's own colour, in which the words could not be read.
const NEUTRAL: Look = { iconName: 'questionCircle', color: 'textFieldBaseColor', valueColor: 'body500' };

const LOOKS = {
  H: { iconName: 'checkRoundGreen', color: 'malachite' },
  E: { iconName: 'warning', color: 'error' },
  DEFAULT: NEUTRAL,
} satisfies Record<string, Look>;

/** Holds for the ban only where the server asks for the new warnings. */
const NEW_BAN_LOOKS = {
  ...LOOKS,
  E: { ...LOOKS.E, opens: 'banDate' },
  X: { iconName: 'warning', color: 'blazeOrange', opens: 'decisions' },
} as const;

/** Before the purchase a status is told in the server's words: its letter only chooses the look. */
export function readChequeControl(control: CheckControlInfo) {
  const display = (looks: typeof LOOKS, letter = '', value = '') => ({ ...byLetter<Look>(looks, letter), value });
  const banLooks = control.showNewLegalWarning === true ? NEW_BAN_LOOKS : LOOKS;
  const status: DrawerStatus = {
    ban: display(banLooks, control.banOfCheckStatus, control.banOfCheckDescription),
    bankruptcy: {
      ...display(LOOKS, control.bankruptcyDecision, control.bankruptcyDecisionDescription),
      valueColor: 'body500',
    },
    injunction: display(LOOKS, control.injunctionStatus, control.injunctionDescription),
    banDate: control.checkBanDate,
    decisions: readDecisions(control.uyapDecisionList),
  };

  return {
    rows: [
      { label: 'Çek Numarası', value: control.maskedCheckNo ?? '' },
      { label: 'Çek Sahibi', value: control.checkOwner ?? '' },
      { label: 'Banka', value: control.checkBankName ?? '' },
    ],
    status,
  };
}
