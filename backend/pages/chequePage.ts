/*
 * Shows demo cheques as QR codes with a caption and the facts needed to try them. The fixed
 * samples come first, then the cheques registered in the given world. Both go through the same
 * figure builder, and the page is put together anew at each call, so it shows the registrations of
 * that moment.
 */
import { renderSVG } from 'uqr';

import { CHEQUES, qrContentOf, type ChequeLeaf } from '../world/chequeLeaves';
import type { World } from '../world/world';
import { escapeHtml, page } from './page';

export const CHEQUE_PAGE_PATH = '/demo/cheques';

/**
 * The type asks for a caption for each key of `CHEQUES`, so a new sample without one does not
 * compile. The order here is the order on the page.
 */
const CAPTIONS: Record<keyof typeof CHEQUES, string> = {
  person: "A person's cheque (paid late, a lifted ban)",
  company: "A company's cheque (a good record)",
  otherPerson: "Another person's cheque (no record)",
  otherCompany: "Another company's cheque (banned, bankrupt)",
  registered: 'Registered already by both demo members',
  refused: 'Refused by its bank',
  withoutConsent: 'No consent to a report',
};

// Far apart, so that a camera sees one code at a time.
const STYLE = `body { margin: 32px; font: 15px/1.5 sans-serif; color: #191b1f; background: #fff }
section { display: grid; grid-template-columns: repeat(auto-fill, 260px); gap: 96px 160px; margin-bottom: 96px }
figure { margin: 0 } svg { width: 220px }`;

function figureOf(caption: string, leaf: ChequeLeaf) {
  const { name, company } = leaf.drawer;
  const signatory = company && `Signed by ${company.signatory.tckn}, born ${company.signatory.birthDate}`;
  // Each fact is escaped before the joining, or the line breaks between them would be escaped too.
  // A drawer without a company leaves the last line empty.
  const facts = [name, `${leaf.bank.name}, ${leaf.orderNo}`, signatory ?? ''].map(escapeHtml).join('<br>');
  return `<figure>${renderSVG(qrContentOf(leaf))}<figcaption><b>${escapeHtml(caption)}</b><br>${facts}</figcaption></figure>`;
}

/** QR codes to hold in front of the application's camera. */
export function chequePage({ chequeRegistrations }: World) {
  // `Object.keys` is typed as plain strings, hence the cast.
  const samples = (Object.keys(CAPTIONS) as (keyof typeof CHEQUES)[]).map(key => figureOf(CAPTIONS[key], CHEQUES[key]));
  const registered = chequeRegistrations.map(({ holder, leaf }) => figureOf(`Held by ${holder.name}`, leaf));
  const body = `<h1>Demo cheques</h1><section>${samples.join('')}</section>
<h2>Registered now: scan one to update or cancel it</h2><section>${registered.join('')}</section>`;
  return page('Demo cheques', body, STYLE);
}
