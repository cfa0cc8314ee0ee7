import { backHandlers } from '../backButton/backHandlers';

// The application leads and the history follows. An entry holds nothing but its depth, so neither Back nor Forward
// can bring anything of a member back: they only ask the application to move, and are undone when it does not.

let pages: string[] = [];
let openLayers = 0;
let depth = entryDepth() ?? 0;
/** A move of our own is under way; its `popstate` is not the member's doing. */
let isTravelling = false;
/** After this the history tries again to follow. */
const LATER_MS = 1000;
let laterTry: ReturnType<typeof setTimeout> | undefined;

function entryDepth(): number | undefined {
  const state: { depth?: unknown } | null = history.state;
  return typeof state?.depth === 'number' ? state.depth : undefined;
}

export const isOwnEntry = () => entryDepth() !== undefined;

function travelTo(target: number) {
  isTravelling = true;
  // `history.go` counts the pages that a frame has shown as well; the newer interface knows ours alone.
  const current = window.navigation?.currentEntry;
  const entry = current && navigation.entries()[current.index + target - depth];
  if (entry) navigation.traverseTo(entry.key).committed?.catch(() => (isTravelling = false));
  else history.go(target - depth);
}

/** The pages of a frame that is gone would each swallow a Back. Writing the newest entry anew cuts them off. */
export function dropFrameSteps() {
  if (window.navigation && !isTravelling && depth > 0) travelTo(depth - 1);
}

/** Back on the first entry would leave the application, so a layer over the first page has an entry of its own. */
const wantedAddresses = () => (openLayers > 0 && pages.length === 1 ? [...pages, ...pages] : pages);

/** Until the returned step is run, Back stays within the application and Forward opens nothing under the layer. */
export function holdHistory() {
  openLayers += 1;
  catchUp();
  return () => {
    openLayers -= 1;
    catchUp();
  };
}

function catchUp() {
  clearTimeout(laterTry);
  const addresses = wantedAddresses();
  if (isTravelling || addresses.length === 0) return;
  if (depth >= addresses.length) return travelTo(addresses.length - 1);
  let isWritten = write('replaceState', depth, addresses[depth]);
  while (isWritten && depth < addresses.length - 1) isWritten = write('pushState', depth + 1, addresses[depth + 1]);
  if (!isWritten) laterTry = setTimeout(catchUp, LATER_MS);
}

/** A browser allows only so many steps in some seconds. WebKit throws at the next one, and Chromium ignores it. */
function write(method: 'pushState' | 'replaceState', target: number, address: string | undefined) {
  try {
    history[method]({ depth: target }, '', address);
  } catch {
    return false;
  }
  if (entryDepth() !== target) return false;
  depth = target;
  return true;
}

export const pageHistory = {
  isRevisit: isOwnEntry,

  show(addresses: string[]) {
    pages = addresses;
    catchUp();
  },

  follow(onForward: (depth: number) => void): () => void {
    const onPopState = () => {
      const from = depth;
      depth = entryDepth() ?? 0;
      if (isTravelling) {
        isTravelling = false;
        return catchUp();
      }
      const wentBack = isOwnEntry() && depth < from;
      if (wentBack) for (let step = depth; step < from; step++) backHandlers.press('browser');
      else if (depth > from && openLayers === 0) onForward(depth);

      // By then the application has drawn its move. Back that only closed a sheet is undone by returning to the old
      // entry: browsers skip entries that a page adds without having been touched.
      setTimeout(() => {
        if (wentBack && !isTravelling && depth < from && wantedAddresses().length === from + 1) travelTo(from);
        else catchUp();
      });
    };
    // A page that the browser kept frozen may still show a member who has since logged out elsewhere.
    const onPageShow = (event: PageTransitionEvent) => event.persisted && location.reload();

    window.addEventListener('popstate', onPopState);
    window.addEventListener('pageshow', onPageShow);
    return () => {
      window.removeEventListener('popstate', onPopState);
      window.removeEventListener('pageshow', onPageShow);
    };
  },
};
