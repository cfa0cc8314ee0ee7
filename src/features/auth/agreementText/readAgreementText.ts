import { required, textOf } from '@/services/api/replyFields';
import { stripHtml } from '@/services/format/stripHtml';

export interface AgreementReply {
  agreementContent?: string | null;
}

/** A legal text, as HTML. Markup without a word in it is no text to approve. */
export function readAgreementText({ agreementContent }: AgreementReply) {
  const html = textOf(agreementContent).trim();
  return required(stripHtml(html) ? html : undefined);
}
