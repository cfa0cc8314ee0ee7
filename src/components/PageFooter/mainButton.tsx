import { createContext, use, useLayoutEffect, useRef, useState, type ReactNode } from 'react';

interface FooterButton {
  press?: () => unknown;
}

type FooterButtons = Set<FooterButton>;

const PageContext = createContext<FooterButtons | undefined>(undefined);
const FooterContext = createContext<FooterButtons | undefined>(undefined);

/** A page, whose fields find its footer's main button wherever the two stand. */
export function MainButtonScope({ children }: { children: ReactNode }) {
  const [buttons] = useState<FooterButtons>(() => new Set());
  return <PageContext value={buttons}>{children}</PageContext>;
}

export function FooterButtons({ children }: { children: ReactNode }) {
  return <FooterContext value={use(PageContext)}>{children}</FooterContext>;
}

/** Makes a button of a footer known to the page's fields. `press` is absent while the button takes no press. */
export function useFooterButton(press: FooterButton['press']) {
  const buttons = use(FooterContext);
  const button = useRef<FooterButton>({});

  useLayoutEffect(() => {
    button.current.press = press;
  });
  useLayoutEffect(() => {
    const own = button.current;
    buttons?.add(own);
    return () => void buttons?.delete(own);
  }, [buttons]);
}

/** Presses the first button of the page's footer, as a finger would. */
export function useMainButton() {
  const buttons = use(PageContext);
  return () => {
    const [main] = buttons ?? [];
    void main?.press?.();
  };
}
