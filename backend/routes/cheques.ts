/*
 * Keeps the register of cheques: a holder can check a leaf, register it, change its terms, cancel
 * it, and list what was registered. Calls about one leaf pass through aboutCheque, which checks
 * session, identity and leaf and hands the handler the registrations it needs. The list and the
 * history take the member's session instead and search the register themselves. The shared state
 * is world.chequeRegistrations, where new entries go to the front.
 */
import type { HTTPMethods } from 'fastify';

import type * as Wire from '@/features/cheques/chequeTypes';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { Endpoints } from '@/services/endpoints';
import { formatCurrency } from '@/services/format';

import type { Api } from '../api';
import { accepted, NO_SESSION, refused } from '../envelope';
import { CHEQUE_PAGE_PATH, chequePage } from '../pages/chequePage';
import { pageOf } from '../search';
import { qrContentOf, type ChequeLeaf } from '../world/chequeLeaves';
import { changedAreas, checkInfoOf, currencyLabelOf, historyOf, isCancelable, rowOf } from '../world/chequeRecords';
import {
  aRegistration,
  CURRENCIES,
  findLeaf,
  REFUSED_LEAF,
  UNKNOWN_CODE,
  type ChequeRegistration,
  type ChequeTerms,
  type Holder,
} from '../world/chequeRegistrations';
import { fullName, isBornOn, type Member } from '../world/members';

const { KKCK } = Endpoints;

const REGISTERED = refused('E497', 'Kaydetmeye çalıştığınız çek daha önceden sisteme kaydedilmiş.');
const NOT_REGISTERED = refused('E492', 'Bu çek için adınıza yapılmış bir kayıt bulunmamaktadır.');
const TOO_LATE = refused('E493', 'Bir çek kaydı kayıt yapıldıktan sonraki 24 saat içerisinde iptal edilebilir.');
const OWN_CHEQUE = refused('E496', 'Kendi düzenlediğiniz bir çeki kaydedemezsiniz.');
const WRONG_SIGNATORY = refused('E491', 'Firma personelinin kimlik bilgileri doğrulanamadı.');

/**
 * What aboutCheque has established by the time a handler runs: the leaf exists and is not refused,
 * and the holder is the caller.
 */
interface ChequeCall<Body> {
  body: Body;
  leaf: ChequeLeaf;
  holder: Holder;
  /** Everybody's registrations of this leaf, and the caller's among them. */
  all: ChequeRegistration[];
  /**
   * Undefined if the caller has not registered the leaf. CheckSave refuses a second registration
   * by the same holder.
   */
  own?: ChequeRegistration;
}

/**
 * A member with a company acts as that company, and the person is noted as its agent. The id is
 * what gets compared with the drawer and with the identity in the request.
 */
function holderOf(member: Member): Holder {
  const person = { tckn: member.tckn, name: fullName(member) };
  const { company } = member;
  return company ? { id: company.vkn, name: company.name, agent: person } : { id: person.tckn, name: person.name };
}

/**
 * Saving, updating and comparing all go through here, so terms are held against each other in one
 * form. A due date of 31122025 becomes 31.12.2025; one that has its dots already does not match
 * and stays as it is.
 */
const termsOf = (body: Wire.CheckSaveRequest | Wire.CheckUpdateRequest): ChequeTerms => ({
  amount: body.checkAmount,
  currency: body.checkCurrencyType,
  dueDate: body.checkExpiryDate.replace(/^(\d\d)(\d\d)/, '$1.$2.'),
  drawerTckn: body.checkEditedTckn ?? '',
});

/**
 * Serves two situations with opposite conditions: a new registration needs a leaf that the caller
 * has not registered, while an update or a cancellation needs one that they have.
 */
function verify({ body, leaf, holder, own }: ChequeCall<Wire.VerifyQrRequest>): Wire.QrCodeInfo {
  if (leaf.drawer.id === holder.id) return OWN_CHEQUE;
  const needsRegistration = body.checkUpdate || body.checkCancel;
  if (needsRegistration && !own) return NOT_REGISTERED;
  if (!needsRegistration && own) return REGISTERED;
  if (!body.editedByTckn) return { ...accepted, checkInfo: checkInfoOf(leaf) };

  const signatory = leaf.drawer.company?.signatory;
  // A drawer without a company has no signatory, so naming one is refused just like a wrong tckn
  // or birth date.
  if (signatory?.tckn !== body.editedByTckn || !isBornOn(signatory, body.editedByBirthday)) return WRONG_SIGNATORY;
  return { ...accepted, checkInfo: { ...checkInfoOf(leaf), checkEditedTckn: signatory.tckn } };
}

/** Exact: sixteen digits do not fit a number. */
function totalOf(registrations: ChequeRegistration[]) {
  // Sums in kuruş with BigInt: 1234.5 becomes 1234 and 50, thus 123450, times the currency's rate.
  // Amounts may have two decimals at most, since a third would shift the value, and rates must be
  // whole because BigInt throws on fractions. An unknown currency counts at 1.
  const kurus = registrations.reduce((sum, { terms }) => {
    const [whole = '', decimals = ''] = terms.amount.split('.');
    return sum + BigInt(whole + decimals.padEnd(2, '0')) * BigInt(CURRENCIES[terms.currency]?.rate ?? 1);
  }, 0n);
  // The padding keeps a digit before the point: 5 becomes 005 and then 0.05. Decimals of .00 are
  // dropped before formatting.
  const liras = String(kurus).padStart(3, '0').replace(/..$/, '.$&');
  return formatCurrency(liras.replace('.00', ''));
}

function listOf(registrations: ChequeRegistration[], id: string, request: Wire.CheckListRequest) {
  const { listType, pageNumber, movementCount, totalInfo } = request;
  // List type 1 shows the cheques the caller holds; other values show those the caller has drawn.
  const listed = registrations.filter(({ holder, leaf }) => (listType === 1 ? holder : leaf.drawer).id === id);
  // The request counts pages from 1, pageOf from 0. The totals further down cover the whole list
  // and not just this page.
  const page = pageOf(listed, pageNumber - 1, movementCount);
  return {
    ...accepted,
    requestList: page.map(it => rowOf(it, listType === 1 ? 'holder' : 'drawer')),
    ...(totalInfo && { totalCount: listed.length, totalAmount: totalOf(listed) }),
  };
}

export function chequeRoutes(api: Api) {
  const { world } = api;

  /** For a member or a proved visitor, who asks about a known leaf in their own name. */
  function aboutCheque<Body extends { qrContent: string; requestedTckn?: string; requestedVkn?: string | null }>(
    path: string,
    answer: (call: ChequeCall<Body>) => ApiResponseEnvelope,
    method?: HTTPMethods,
  ) {
    api.open<Body, ApiResponseEnvelope>(
      path,
      ({ body, session }) => {
        // A visitor session is enough here, whereas the list and the history below go through
        // api.member.
        if (session?.stage !== 'loggedIn' && session?.stage !== 'visitor') return NO_SESSION;
        const holder = holderOf(session.member);
        // The operator || is needed because requestedVkn may be null or empty, and the tckn counts
        // then.
        if (holder.id !== (body.requestedVkn || body.requestedTckn)) return NO_SESSION;
        const leaf = findLeaf(world, body.qrContent);
        if (!leaf || leaf.isRefused) return leaf ? REFUSED_LEAF : UNKNOWN_CODE;
        // Registrations are matched by the leaf's code, so those of other holders are found too.
        const all = world.chequeRegistrations.filter(it => qrContentOf(it.leaf) === body.qrContent);
        return answer({ body, leaf, holder, all, own: all.find(it => it.holder.id === holder.id) });
      },
      method,
    );
  }

  aboutCheque(KKCK.CheckInfoKKCK, verify);

  // Looks at everybody's registrations of the leaf, so terms that differ from another holder's
  // count as changed as well.
  aboutCheque<Wire.CheckSaveRequest>(KKCK.CheckChangeControl, ({ body, all }): Wire.CheckChangeControlResponse => {
    return { ...accepted, changed: all.some(({ terms }) => changedAreas(terms, termsOf(body)).length > 0) };
  });

  aboutCheque<Wire.CheckSaveRequest>(KKCK.CheckSave, ({ body, leaf, holder, own }) => {
    if (own) return REGISTERED;
    world.chequeRegistrations.unshift(aRegistration(leaf, { holder, ...termsOf(body) }));
    return accepted;
  });

  aboutCheque<Wire.CheckUpdateRequest>(
    KKCK.CheckUpdate,
    ({ body, own }) => {
      if (!own || own.requestId !== body.requestId) return NOT_REGISTERED;
      // The old terms must be noted before they are overwritten, or the history would show the new
      // ones as the earlier state.
      own.updates.push({ before: own.terms, at: new Date() });
      own.terms = termsOf(body);
      return accepted;
    },
    'PUT',
  );

  aboutCheque<Wire.CheckCancelRequest>(KKCK.CheckCancel, ({ own }) => {
    if (!own || !isCancelable(own)) return own ? TOO_LATE : NOT_REGISTERED;
    // This puts a new array in place, so code must read world.chequeRegistrations afresh and not
    // hold on to the array.
    world.chequeRegistrations = world.chequeRegistrations.filter(it => it !== own);
    return accepted;
  });

  api.member<Wire.CheckListRequest, Wire.CheckListResponse>(KKCK.RequestList, ({ body, member }) =>
    listOf(world.chequeRegistrations, holderOf(member).id, body),
  );

  api.member<Wire.CheckHistoryRequest, Wire.CheckHistoryResponse>(KKCK.CheckHistory, ({ body, member }) => {
    const { id } = holderOf(member);
    const found = world.chequeRegistrations.find(({ requestId }) => requestId === body.requestId);
    // The holder and the drawer may both see the history. Others get the reply for an unknown
    // request, which does not tell them that it exists.
    if (!found || (found.holder.id !== id && found.leaf.drawer.id !== id)) return NOT_REGISTERED;
    return { ...accepted, historyList: historyOf(found).slice(0, body.movementCount) };
  });

  api.open<object, Wire.CurrencyListResponse>(KKCK.CurrencyTypes, () => ({
    ...accepted,
    currencyTypeList: Object.keys(CURRENCIES).map(value => ({ value, label: currencyLabelOf(value) })),
  }));

  api.server.get(CHEQUE_PAGE_PATH, (_request, reply) => reply.type('text/html; charset=utf-8').send(chequePage(world)));
}
