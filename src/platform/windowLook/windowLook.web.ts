// The ring lies inside the element, where no clipping parent cuts it; orange shows on every ground and beside every border.
// Text fields show their focus by their frame.
const RULES = `
  body { -webkit-font-smoothing: antialiased; -webkit-tap-highlight-color: transparent; }
  * { scrollbar-width: thin; scrollbar-color: #8E96A966 transparent; }
  :focus-visible:not(input, textarea, [tabindex='-1']) {
    outline: 2px solid #F05A00;
    outline-offset: -2px;
    box-shadow: inset 0 0 0 3px var(--ground, #FFFFFF);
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

export function prepareWindow() {
  document.addEventListener('keydown', pressOnSpace, true);
  document.head.append(Object.assign(document.createElement('style'), { textContent: RULES }));
}

export function paintWindow({ isDark, background }: { isDark: boolean; background: string }) {
  const { style } = document.documentElement;
  style.colorScheme = isDark ? 'dark' : 'light';
  style.setProperty('--ground', background);
}
