import { createContext, use, useLayoutEffect, useState, type ReactNode } from 'react';

import { createSurface } from './sight';

export const SurfaceContext = createContext(createSurface());

/** A page, or a tab of one. Each time it is shown again, all that stands on it comes into sight anew. */
export function Surface({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  const outer = use(SurfaceContext);
  const [surface] = useState(() => createSurface(outer));

  useLayoutEffect(() => {
    if (isShown) surface.show();
  }, [surface, isShown]);

  return <SurfaceContext value={surface}>{children}</SurfaceContext>;
}
