import type { Text } from 'react-native';

const STEP = 0.5;
const TOLERANCE = 0.02;

/** Shrinks a text with a line limit until nothing of it is cut off, and again when its room or its font changes. */
export function keepTextFitted(text: Text | null, fontSize: number, minimumScale: number): (() => void) | undefined {
  if (!(text instanceof HTMLElement) || !text.parentElement) return undefined;
  const { style, parentElement } = text;
  const smallest = fontSize * minimumScale;
  const letters = document.createRange();
  // `scrollWidth` is rounded, and a fraction of a pixel too much already brings the ellipsis.
  const isTooWide = () => {
    letters.selectNodeContents(text);
    return (
      text.scrollWidth > text.clientWidth ||
      letters.getBoundingClientRect().width > text.getBoundingClientRect().width + TOLERANCE
    );
  };
  const isCut = () => isTooWide() || text.scrollHeight > text.clientHeight + fontSize / 2;

  function fit() {
    let size = fontSize;
    style.fontSize = `${size}px`;
    while (size > smallest && isCut()) {
      size = Math.max(size - STEP, smallest);
      style.fontSize = `${size}px`;
    }
  }

  // Resizing inside the observer's own call would be reported as an error of the page.
  let frame = 0;
  const observer = new ResizeObserver(() => {
    frame = requestAnimationFrame(fit);
  });
  fit();
  observer.observe(parentElement);
  document.fonts.addEventListener('loadingdone', fit);

  return () => {
    cancelAnimationFrame(frame);
    observer.disconnect();
    document.fonts.removeEventListener('loadingdone', fit);
  };
}
