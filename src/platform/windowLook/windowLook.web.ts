// The ring lies inside the element, where no clipping parent cuts it; orange shows on every ground and beside every border.
// It is drawn once more above the children, which cover it on a card with a picture. Text fields show their focus by their frame.
const RULES = `
  body { -webkit-font-smoothing: antialiased; -webkit-tap-highlight-color: transparent; }
  * { scrollbar-width: thin; scrollbar-color: #8E96A966 transparent; }
  :focus-visible:not(input, textarea, [tabindex='-1']) {
    outline: 2px solid #F05A00;
    outline-offset: -2px;
    box-shadow: inset 0 0 0 3px var(--ground, #FFFFFF);
  }
  :is(div, button):focus-visible:not([tabindex='-1'])::after {
    content: '';
    position: absolute;
    inset: 0;
    z-index: 1;
    border-radius: inherit;
    outline: inherit;
    outline-offset: inherit;
    box-shadow: inherit;
    pointer-events: none;
  }
  input, textarea { outline: none; }
  input:autofill { background-clip: text; }
  [tabindex='-1']:focus { outline: none; }
`;

/** By themselves only our buttons answer the space bar; a keyboard user expects it of these roles too. */
function pressOnSpace(event: KeyboardEvent) {
  const { key, repeat, target } = event;
  if (key !== ' ' || !(target instanceof HTMLDivElement)) return;
  if (!target.matches('[role=checkbox], [role=radio], [role=switch], [role=tab]')) return;
  event.preventDefault();
  event.stopPropagation();
  if (!repeat) target.click();
}

const STEPS: Record<string, number> = { ArrowRight: 1, ArrowDown: 1, ArrowLeft: -1, ArrowUp: -1 };

/** Moves the focus round a radio group or a row of tabs. It chooses nothing: a choice may close a sheet or start a request. */
function moveOnArrow(event: KeyboardEvent) {
  const { key, target, altKey, ctrlKey, metaKey } = event;
  const step = STEPS[key];
  if (!step || altKey || ctrlKey || metaKey || !(target instanceof HTMLElement)) return;
  if (!target.matches('[role=radio], [role=tab]')) return;
  const group = target.closest('[role=radiogroup], [role=tablist], [role=dialog], [role=main]');
  const choices = [...(group?.querySelectorAll<HTMLElement>(`[role=${target.role}]:not([aria-disabled=true])`) ?? [])];
  event.preventDefault();
  choices.at((choices.indexOf(target) + step) % choices.length)?.focus();
}

export function prepareWindow() {
  document.addEventListener('keydown', moveOnArrow, true);
  document.addEventListener('keydown', pressOnSpace, true);
  document.head.append(Object.assign(document.createElement('style'), { textContent: RULES }));
}

export function paintWindow({ isDark, background }: { isDark: boolean; background: string }) {
  const { style } = document.documentElement;
  style.colorScheme = isDark ? 'dark' : 'light';
  style.setProperty('--ground', background);
}
