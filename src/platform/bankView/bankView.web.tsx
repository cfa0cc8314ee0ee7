import { useEffect, useEffectEvent, useRef, type CSSProperties } from 'react';

import { dropFrameSteps } from '../pageHistory/pageHistory.web';
import { bankDocument } from './bankDocument';
import type { BankViewProps } from './bankViewTypes';

// A bank's page expects a white sheet under it, whatever our theme.
const FRAME: CSSProperties = { position: 'absolute', width: '100%', height: '100%', border: 0, background: 'white' };

// The bank's pages may do all but open another one in our application's place.
const SANDBOX = [
  'allow-scripts',
  'allow-forms',
  'allow-same-origin',
  'allow-popups',
  'allow-popups-to-escape-sandbox',
  'allow-modals',
  'allow-top-navigation-to-custom-protocols',
].join(' ');

// The first page shares our origin, so it must run nothing. The sandbox would silence the bank's own pages as well.
const NO_SCRIPTS = `<meta http-equiv="Content-Security-Policy" content="script-src 'none'">`;

/**
 * Shows a bank's pages in a frame. A browser cannot look into them: only the first page is read here, and the forms
 * that the bank posts at the end come back as a message from the page at `baseUrl` that received them.
 */
export function BankView({ formContent, baseUrl, title, onForms, onLoadEnd, onLoadFailure }: BankViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);

  const receive = useEffectEvent(({ source, origin, data }: MessageEvent<unknown>) => {
    const isFromFrame = source !== null && source === frame.current?.contentWindow;
    if (isFromFrame && origin === new URL(baseUrl).origin && typeof data === 'string') onForms(data);
  });

  useEffect(() => {
    const listener = (event: MessageEvent<unknown>) => receive(event);
    window.addEventListener('message', listener);
    return () => {
      window.removeEventListener('message', listener);
      dropFrameSteps();
    };
  }, []);

  // A frame says "loaded" of the browser's own error page too.
  const showPage = () => onLoadEnd(true);

  function followLoad() {
    const page = frame.current?.contentDocument;
    if (page?.URL !== 'about:srcdoc') return navigator.onLine ? showPage() : onLoadFailure();

    const forms = [...page.querySelectorAll('form')];
    if (onForms(JSON.stringify(forms.map(readForm)))) return undefined;
    const [form] = forms;
    return form && forms.length === 1 && onlyForwards(form) ? post(form) : showPage();
  }

  return (
    <iframe
      ref={frame}
      srcDoc={bankDocument(formContent, `${NO_SCRIPTS}<base href="${encodeURI(baseUrl)}">`)}
      onLoad={followLoad}
      sandbox={SANDBOX}
      title={title}
      style={FRAME}
    />
  );
}

// Through the prototype, here and in `post`: a field named "action" or "submit" hides the form's own member.
const actionOf = (form: HTMLFormElement): string => Reflect.get(HTMLFormElement.prototype, 'action', form);

const readForm = (form: HTMLFormElement) => ({
  action: actionOf(form),
  inputs: [...form.querySelectorAll('input')].map(({ name, value }) => ({ name, value })),
});

/**
 * Nothing to fill in and nothing to choose: at most a button for browsers that run no script. A bank hides a field by
 * its style as well as by its type.
 */
function onlyForwards(form: HTMLFormElement) {
  const fields = [...form.querySelectorAll<HTMLInputElement>('input, select, textarea, button')];
  const shown = fields.filter(field => field.getClientRects().length > 0);
  const isButton = ({ type }: HTMLInputElement) => type === 'submit' || type === 'button';
  return /^https?:/.test(actionOf(form)) && shown.length <= 1 && shown.every(isButton);
}

function post(form: HTMLFormElement) {
  form.setAttribute('target', '_self');
  HTMLFormElement.prototype.submit.call(form);
}
