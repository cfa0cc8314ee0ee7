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

export function prepareWindow() {
  document.head.append(Object.assign(document.createElement('style'), { textContent: RULES }));
}

export function paintWindow({ isDark, background }: { isDark: boolean; background: string }) {
  const { style } = document.documentElement;
  style.colorScheme = isDark ? 'dark' : 'light';
  style.setProperty('--ground', background);
}
