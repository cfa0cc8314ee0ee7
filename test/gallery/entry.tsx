import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';

// `/?page=Inputs` shows the default export of `pages/Inputs.tsx`.
const pages = require.context('./pages', false, /\.tsx$/);
const { default: Page } = pages<{ default: ComponentType }>(
  `./${new URLSearchParams(location.search).get('page')}.tsx`,
);

registerRootComponent(Page);
