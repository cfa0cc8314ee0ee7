/*
 * Words a registered cheque for the screens that show it: the details of a scanned leaf, a row in
 * a list and the history of changes. All of them read the registration and change nothing in it.
 * The bank's numbers come from the leaf, whereas amount, currency, due date and signatory come
 * from what the holder entered. Identity numbers of the parties are masked on the way out, and a
 * length of ten digits is what marks a number as a company's.
 */
import dayjs from 'dayjs';

import type { CheckHistoryEntry, CheckInfo, RegisteredCheck } from '@/features/cheques/chequeTypes';

import type { ChequeLeaf } from './chequeLeaves';
import { CURRENCIES, type ChequeRegistration, type ChequeTerms, type Holder } from './chequeRegistrations';
import { timeOf } from './timeOf';

const CANCELABLE_HOURS = 24;

/**
 * Keyed by every field of the terms, so a new field does not compile until it has a code here. The
 * order is also the order in which changes are listed.
 */
const AREAS: Record<keyof ChequeTerms, string> = {
  amount: 'CEK_TUTARI',
  currency: 'DOVIZ_CINSI',
  dueDate: 'VADE_TARIHI',
  drawerTckn: 'CEKI_DUZENLEYEN_TCKN',
};

/**
 * Keeps two characters at either end: 10000000146 becomes 10*******46. The lower bound of zero
 * matters for ids under four characters, because repeat throws on a negative count.
 */
const masked = (id: string) => `${id.slice(0, 2)}${'*'.repeat(Math.max(id.length - 4, 0))}${id.slice(-2)}`;

/**
 * The difference is cut down to full hours, so 23 hours and 59 minutes still counts as 23, and the
 * right ends at exactly 24 hours.
 */
export const isCancelable = ({ registeredAt }: ChequeRegistration) =>
  dayjs().diff(registeredAt, 'hour') < CANCELABLE_HOURS;

/**
 * Compares the texts as entered, so going from "1234" to "1234.00" counts as a change of the
 * amount.
 */
export const changedAreas = (before: ChequeTerms, after: ChequeTerms) =>
  (Object.keys(AREAS) as (keyof ChequeTerms)[]).filter(term => before[term] !== after[term]).map(term => AREAS[term]);

/**
 * An unknown key gives undefined instead of a label.
 */
export function currencyLabelOf(key: string) {
  const currency = CURRENCIES[key];
  return currency && `${currency.code} - ${currency.name}`;
}

const numbersOf = ({ bank, branch, accountNo, serialNo, orderNo }: ChequeLeaf) => ({
  checkSerialNo: serialNo,
  checkOrderNo: orderNo,
  checkEftCode: bank.code.padStart(4, '0'),
  checkBankName: bank.name,
  checkBranchNo: branch.no,
  checkBranchName: branch.name,
  checkAccountNo: accountNo,
});

export function checkInfoOf(leaf: ChequeLeaf): CheckInfo {
  const { id, company } = leaf.drawer;
  // A company is identified by its tax number together with its registry number, a person by the
  // identity number alone.
  const drawer = company ? { checkEditedMersisNo: company.mersisNo, requestedVkn: id } : { checkEditedTckn: id };
  return { ...numbersOf(leaf), ...drawer };
}

/** A row names the other party: the drawer to the holder, and the holder to the drawer. */
export function rowOf(registration: ChequeRegistration, reader: 'holder' | 'drawer'): RegisteredCheck {
  const { requestId, leaf, holder, terms, registeredAt } = registration;
  const { drawer } = leaf;
  const other = reader === 'holder' ? drawer : holder;
  const signatory = drawer.company?.signatory;
  // True for a person's cheque, which has no signatory on record, and for a company's when the
  // entered identity number is that of its signatory. Otherwise the signer's name is not known,
  // and the title below stays empty.
  const isSigned = !signatory || signatory.tckn === terms.drawerTckn;
  // The person acting for the other party. The holder sees the company's signatory only if that is
  // who signed; the drawer sees the holder's agent, if there is one.
  const agent = reader === 'holder' ? (isSigned ? signatory : undefined) : holder.agent;

  return {
    requestId,
    ...numbersOf(leaf),
    checkAmount: terms.amount,
    checkCurrencyType: CURRENCIES[terms.currency]?.code,
    checkCurrencyTypeCode: terms.currency,
    checkCurrencyTypeDesc: currencyLabelOf(terms.currency),
    checkExpiryDate: terms.dueDate,
    checkEditedTckn: terms.drawerTckn,
    checkEditedTcknMasked: masked(terms.drawerTckn),
    checkEditedTitle: isSigned ? (signatory ?? drawer).name : '',
    requestedTitle: other.name,
    ...(other.id.length === 10
      ? { requestedVkn: masked(other.id), requestedVknUnmasked: other.id }
      : { requestedTckn: masked(other.id) }),
    operationTitle: agent?.name,
    operationTckn: agent && masked(agent.tckn),
    requestStartTime: timeOf(registeredAt),
    requestEndTime: timeOf(registeredAt),
    requestStatus: '1',
    requestStatusDesc: 'Kaydedildi',
    cancelable: isCancelable(registration),
  };
}

const entryOf = (holder: Holder, at: Date, terms: ChequeTerms, updatedAreas: string[]): CheckHistoryEntry => ({
  processTime: timeOf(at),
  updatedAreas,
  checkAmount: terms.amount,
  checkCurrencyType: CURRENCIES[terms.currency]?.code,
  currencyTypeDesc: currencyLabelOf(terms.currency),
  checkExpiryDate: terms.dueDate,
  ...(holder.id.length === 10
    ? { userVkn: masked(holder.id), userTitle: holder.name }
    : { userTckn: masked(holder.id), userNameSurname: holder.name }),
  checkEditedTckn: masked(terms.drawerTckn),
});

/** The newest first. */
export function historyOf({ holder, terms, registeredAt, updates }: ChequeRegistration) {
  // An update stores only the terms it replaced, so its result is found in the next update, or in
  // the current terms for the last one. If the amount went from 100 to 200 to 300, the stored
  // values are 100 and 200, and the entries show 200 and 300.
  const later = updates.map(({ before, at }, index) => {
    const after = updates[index + 1]?.before ?? terms;
    return entryOf(holder, at, after, changedAreas(before, after));
  });
  // The registration itself comes first with the original terms, 100 in that example, and no
  // changed areas. Without updates the current terms are the original ones.
  return [entryOf(holder, registeredAt, updates[0]?.before ?? terms, []), ...later].reverse();
}
