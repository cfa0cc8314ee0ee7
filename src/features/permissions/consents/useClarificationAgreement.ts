import { useState } from 'react';

import { SKIP, useRead } from '@/components/screenHooks/useRead';
import { required, textOf } from '@/services/api/replyFields';

import { permissionService } from '../permissionService';
import type { AgreementTemplateResponse } from '../permissionTypes';
import { stripHtml } from './stripHtml';

/** Markup without a word in it is no text to approve. */
function readClarification(reply: AgreementTemplateResponse) {
  const html = textOf(reply.agreementContent);
  return required(stripHtml(html) ? html : undefined);
}

/** The clarification text (HTML), which is not asked for before the member wants to read it. */
export function useClarificationAgreement() {
  const [isWanted, setWanted] = useState(false);
  const text = useRead(permissionService.endpoints.agreementTemplate, isWanted ? undefined : SKIP, readClarification);

  return { text, load: () => (isWanted ? text.reload() : setWanted(true)) };
}
