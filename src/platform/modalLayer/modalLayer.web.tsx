import {
  createContext,
  use,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  type CSSProperties,
  type ReactNode,
  type SyntheticEvent,
} from 'react';
import { createPortal } from 'react-dom';
import { VirtualizedListContextResetter } from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext';

import { holdHistory } from '../pageHistory/pageHistory.web';
import type { ModalLayerProps } from './modalLayerTypes';
import { useCloseOnBack } from './useCloseOnBack';

const FOCUSABLE = ':is(a[href], button, input, textarea, iframe, [tabindex]):not([tabindex="-1"], :disabled)';
const COLUMN: CSSProperties = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0, isolation: 'isolate' };
const HOST: CSSProperties = { ...COLUMN, position: 'relative' };
// Unlike "hidden", "clip" cannot be scrolled by a field that takes the focus while it is still sliding in.
const LAYER: CSSProperties = { ...COLUMN, position: 'absolute', inset: 0, overflow: 'clip' };

const HostContext = createContext<HTMLElement | null | undefined>(undefined);
const modalLayers: HTMLElement[] = [];

/** Held weakly: it may be a password's field, whose page has gone. */
let lastFocused: WeakRef<Element> | undefined;
document.addEventListener('focusin', () => {
  lastFocused = document.activeElement ? new WeakRef(document.activeElement) : undefined;
});

/** A button that its own press disables has lost the focus by the time its sheet opens. */
function focusedControl() {
  const last = lastFocused?.deref();
  return last?.matches(':disabled') ? last : document.activeElement;
}

export function ModalLayerHost({ children }: { children: ReactNode }) {
  const [host, setHost] = useState<HTMLElement | null>(null);

  return (
    <HostContext value={host}>
      <div ref={setHost} style={HOST}>
        <div style={HOST}>{children}</div>
      </div>
    </HostContext>
  );
}

export function ModalLayer({ isModal, staysOnTop = false, onRequestClose, children }: ModalLayerProps) {
  const host = use(HostContext);
  if (host === undefined) throw new Error('ModalLayer must be used inside ModalLayerHost');
  const layer = useRef<HTMLDivElement>(null);
  const [opener] = useState(focusedControl);
  const requestClose = useEffectEvent(onRequestClose);

  useEffect(() => {
    if (!isModal || !host || !layer.current) return undefined;
    return holdFocus({ host, layer: layer.current, opener, onEscape: () => requestClose() });
  }, [isModal, host, opener]);

  useCloseOnBack(isModal, onRequestClose);

  useEffect(() => (isModal ? holdHistory() : undefined), [isModal]);

  const focusControl = (position: number) =>
    [...(dialogIn(layer.current)?.querySelectorAll<HTMLElement>(FOCUSABLE) ?? [])].at(position)?.focus();

  return (
    host &&
    createPortal(
      <div
        ref={layer}
        style={{ ...LAYER, zIndex: staysOnTop ? 1 : 0, pointerEvents: isModal ? 'auto' : 'none' }}
        inert={!isModal}
        onClick={keepFromCaller}
        onKeyDown={keepFromCaller}
      >
        <span tabIndex={0} onFocus={() => focusControl(-1)} />
        {/* A list in a layer scrolls by itself, also when the caller is a row of another list. */}
        <VirtualizedListContextResetter>{children}</VirtualizedListContextResetter>
        <span tabIndex={0} onFocus={() => focusControl(0)} />
      </div>,
      host,
    )
  );
}

/** React lets a portal's events rise to the caller, which may be a pressable card. */
const keepFromCaller = (event: SyntheticEvent) => event.stopPropagation();

const dialogIn = (layer?: HTMLElement | null) => layer?.querySelector<HTMLElement>('[role="dialog"]');

/** Read when the focus enters. A dialog without a heading goes by its first words. */
function nameAfterHeading(dialog?: HTMLElement | null) {
  if (!dialog || dialog.ariaLabel) return;
  const words = (dialog.querySelector('[role=heading]') ?? dialog.querySelector('[dir=auto]:not(:empty)'))?.textContent;
  if (words) dialog.ariaLabel = words;
}

function leaveOnlyTopReachable(host: HTMLElement) {
  const top = modalLayers.at(-1);
  for (const element of [host.firstElementChild, ...modalLayers]) {
    element?.toggleAttribute('inert', top !== undefined && element !== top);
  }
}

interface FocusHold {
  host: HTMLElement;
  layer: HTMLElement;
  opener: Element | null;
  onEscape: () => void;
}

/** Moves the focus into the layer and keeps it there; the returned step gives it back to the opener. */
function holdFocus({ host, layer, opener, onEscape }: FocusHold) {
  // An alert above the layer may have taken the focus: then Escape is the alert's.
  const hasFocus = () => document.activeElement === document.body || layer.contains(document.activeElement);
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key === 'Escape' && !event.repeat && modalLayers.at(-1) === layer && hasFocus()) {
      event.stopImmediatePropagation();
      onEscape();
    }
  };

  modalLayers.push(layer);
  modalLayers.sort((a, b) => Number(a.style.zIndex) - Number(b.style.zIndex));
  leaveOnlyTopReachable(host);
  nameAfterHeading(dialogIn(layer));
  if (!layer.contains(document.activeElement)) dialogIn(layer)?.focus({ preventScroll: true });
  document.addEventListener('keydown', onKeyDown, true);

  return () => {
    document.removeEventListener('keydown', onKeyDown, true);
    modalLayers.splice(modalLayers.indexOf(layer), 1);
    leaveOnlyTopReachable(host);
    if (!hasFocus()) return;
    // The opener may be gone or still disabled.
    dialogIn(modalLayers.at(-1))?.focus({ preventScroll: true });
    if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
  };
}
