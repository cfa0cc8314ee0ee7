import { useEffect, useState } from 'react';

import { log } from '@/platform/log/log';
import { deletePdfFile, writePdfFile } from '@/platform/pdf/pdfFile';
import { onSessionEnd } from '@/services/session/sessionCleanUps';

type Outcome =
  | { kind: 'missing' }
  | { kind: 'failed' }
  /** `base64` is the text without its line breaks, as the share button takes it. */
  | { kind: 'ready'; pdfpath: string; base64: string };

export type ShownPdf = (Outcome | { kind: 'loading' }) & { retry: () => void };

const BASE64 = /^[A-Za-z0-9+/]+={0,2}$/;

function write(data: string, fileName?: string): Outcome {
  const base64 = data.replace(/[\r\n]/g, '');
  try {
    if (!BASE64.test(base64)) throw new Error('Invalid base64 format');
    return { kind: 'ready', pdfpath: writePdfFile(base64, fileName), base64 };
  } catch (error) {
    log.error('PDF creation failed:', error);
    return { kind: 'failed' };
  }
}

/** Keeps a document as a file until it is replaced, the caller goes away or the session ends. */
function keepAsFile(data: string, fileName: string | undefined, report: (outcome: Outcome) => void) {
  const outcome = write(data, fileName);
  const release = () => {
    stopWatching();
    if (outcome.kind === 'ready') deletePdfFile(outcome.pdfpath);
  };
  const stopWatching = onSessionEnd(() => {
    release();
    report({ kind: 'missing' });
  });
  report(outcome);
  return release;
}

/** Turns a reply's Base64 text into what `PdfViewer` shows. */
export function useShowPdf({ data, fileName }: { data: string | null | undefined; fileName?: string }): ShownPdf {
  const [attempt, setAttempt] = useState(0);
  const [written, setWritten] = useState<{ data: string; attempt: number; outcome: Outcome }>();
  const retry = () => setAttempt(attempt + 1);

  useEffect(() => {
    if (!data) return undefined;
    const release = keepAsFile(data, fileName, outcome => setWritten({ data, attempt, outcome }));
    return () => {
      release();
      setWritten(undefined);
    };
  }, [data, fileName, attempt]);

  if (!data) return { kind: 'missing', retry };
  const isCurrent = written?.data === data && written.attempt === attempt;
  return isCurrent ? { ...written.outcome, retry } : { kind: 'loading', retry };
}
