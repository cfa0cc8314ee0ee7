// Lets an `import()` load the list of files that `scripts/splitChunks.js` gave it, through Expo's loader of one file.
import 'expo';

const metro = globalThis as unknown as { __loadBundleAsync: (files: string | string[]) => Promise<void> };
const loadFile = metro.__loadBundleAsync;

metro.__loadBundleAsync = async files => {
  // The development server gives one whole address.
  if (typeof files === 'string') return loadFile(files);
  const shared = files.map(name => `/_expo/static/js/web/${name}.js`);
  const own = shared.pop();
  if (!own) return;
  if (shared.length === 0) return loadFile(own);

  // All travel together, but the target's own file runs last: once it has, the target counts as loaded.
  const preload = Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href: own });
  document.head.append(preload);
  try {
    await Promise.all(shared.map(file => loadFile(file)));
    // A browser answers the first attempt with the preload, even with one that has failed before.
    await loadFile(own).catch(() => loadFile(own));
  } finally {
    preload.remove();
  }
};
