import type { View } from 'react-native';

const APPLICATION = document.title;

/** A page that has put the focus on a field keeps it there, and so does a tab that the keyboard has chosen. */
function mayTakeFocus(page: HTMLElement) {
  const focused = document.activeElement;
  return !page.contains(focused) && !focused?.matches('[role=tab]:focus-visible');
}

const isFrame = (element: HTMLElement | null) => element?.tagName === 'IFRAME';

/**
 * Names the document after a page's first heading and puts the focus there, as soon as that is drawn. A page without one,
 * such as a bank's, goes by its frame. A page with a `name` takes the focus as a whole: its heading may be a member's
 * name, which must not stay in the browser's history.
 */
export function announcePage(page: View | null, name?: string): (() => void) | undefined {
  if (!(page instanceof HTMLElement)) return undefined;
  let target: HTMLElement | null = null;

  const follow = () => {
    if (!target?.isConnected) {
      target = name ? page : page.querySelector<HTMLElement>('[role=heading], iframe[title]');
      // The keyboard reaches what is in a frame only while it also reaches the frame.
      if (!isFrame(target)) target?.setAttribute('tabindex', '-1');
      if (mayTakeFocus(page)) target?.focus({ preventScroll: true });
    }
    const ownName = isFrame(target) ? target?.title : target?.textContent;
    const title = [name ?? ownName, APPLICATION].filter(Boolean).join(' | ');
    if (document.title !== title) document.title = title;
  };

  const observer = new MutationObserver(follow);
  observer.observe(page, { childList: true, characterData: true, subtree: true });
  // By then a field that wants the focus has asked for it.
  const frame = requestAnimationFrame(follow);
  return () => {
    cancelAnimationFrame(frame);
    observer.disconnect();
  };
}

export function setPageLanguage(language: string) {
  document.documentElement.lang = language;
}
