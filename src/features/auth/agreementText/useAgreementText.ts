import { useState } from 'react';

import { SKIP, useRead, type Operation } from '@/components/screenHooks/useRead';

import { readAgreementText, type AgreementReply } from './readAgreementText';

/** A legal text that is not asked for before `load`, which asks anew each time. */
export function useAgreementText<Request, Reply extends AgreementReply>(operation: Operation<Request, Reply>) {
  const [wanted, setWanted] = useState<{ request: Request }>();
  const text = useRead(operation, wanted ? wanted.request : SKIP, readAgreementText);

  function load(request: Request) {
    setWanted({ request });
    text.reload();
  }

  return { text, load };
}
