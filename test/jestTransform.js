const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');

const { getVersion, transform } = require('sucrase');

const OWN_TEXT = readFileSync(__filename);

function stepsFor(file) {
  if (file.endsWith('.ts')) return ['typescript', 'imports', 'jest'];
  return file.endsWith('.tsx') ? ['typescript', 'jsx', 'imports', 'jest'] : ['jsx', 'imports'];
}

/** Node lacks only types, JSX and imports. Rewriting just these is many times faster than the phone's Babel preset. */
module.exports = {
  getCacheKey: (source, file) =>
    createHash('sha1').update(OWN_TEXT).update(getVersion()).update(file).update(source).digest('hex'),
  // Every line stays where it was, so a failure needs no source map.
  process: (source, file) => ({
    code: transform(source, {
      filePath: file,
      transforms: stepsFor(file),
      disableESTransforms: true,
      jsxRuntime: 'automatic',
      production: true,
    }).code,
  }),
};
