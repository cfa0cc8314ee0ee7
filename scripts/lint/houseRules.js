/**
 * Lint rules that judge what an application file may import, exported as an ESLint plugin together
 * with the text rules. A rule here is a function that returns a message or something falsy, and
 * importRule runs it on the imports, re-exports and `import()` calls of a file to which moduleName
 * gives a name. The direction and device rules compare names alone, whereas the two circle rules
 * pass the file and the import on to the graphs, which follow imports further.
 */
const path = require('node:path');

const { ringThrough } = require('./featureGraph');
const { SRC, circleThrough, importedPath } = require('./importGraph');
const textRules = require('./textRules');

/** A folder imports what stands to its right. */
const FLOORS = ['app', 'navigation', 'features', 'components', 'services', 'platform'];
/**
 * Features and components may import these although `navigation` stands to their left in FLOORS.
 */
const SHARED_NAVIGATION = /^navigation\/(navigationService|screenNames|screenOptions|headerTitles|routeParams|roles)$/;
const STORE_ASSEMBLY = /^store\/(store|sections|listeners)$/;

const DEVICE_PACKAGE =
  /^(expo-|expo\/|@react-native-community\/|react-native-(mmkv|nitro-modules|webview|pdf|blob-util|share)$|react-dom(\/|$))/;
const DEVICE_FACILITIES = new Set([
  'Alert',
  'AppState',
  'BackHandler',
  'Linking',
  'NativeModules',
  'PermissionsAndroid',
  'Platform',
  'Share',
]);

/** `features/auth/Login/Login` for a file of the application; nothing for tests and for what lies outside `src`. */
function moduleName(file) {
  // `src/platform/files.web.ts` becomes `platform/files`, the same name as its phone twin. A path
  // that has no ending yet passes unchanged, so both ends of an import can be compared.
  const relative = path.relative(SRC, file).split(path.sep).join('/');
  if (relative.startsWith('..') || /\.test\.tsx?$/.test(relative)) return undefined;
  return relative.replace(/(\.web)?\.tsx?$/, '');
}

const folderOf = name => name.split('/')[0];
const isShared = name =>
  ['config', 'assets'].includes(folderOf(name)) ||
  SHARED_NAVIGATION.test(name) ||
  (folderOf(name) === 'store' && !STORE_ASSEMBLY.test(name));

/**
 * The first line that applies decides, so the exceptions must stand before the comparison of
 * floors. There a feature that imports a service gives 2 <= 4 and passes, and the reverse gives 4
 * <= 2 and fails.
 */
function mayImport(from, to) {
  if (folderOf(from) === 'platform') return to === 'config' || folderOf(to) === 'platform';
  if (to === 'store/store') return folderOf(from) === 'app';
  if (STORE_ASSEMBLY.test(to)) return folderOf(from) === 'app' || STORE_ASSEMBLY.test(from);
  if (isShared(to)) return true;
  // The store's assembly ranks with the services below, so without this line it could reach no
  // feature at all.
  if (STORE_ASSEMBLY.test(from) && folderOf(to) === 'features') return /(Section|Service)$/.test(to);
  const floor = isShared(from) || STORE_ASSEMBLY.test(from) ? 'services' : folderOf(from);
  return FLOORS.indexOf(floor) <= FLOORS.indexOf(folderOf(to));
}

/** Builds a rule from a function that names what is wrong with one import of an application file. */
function importRule(findFault, { countsTypes = false } = {}) {
  return {
    create(context) {
      const from = moduleName(context.filename);
      if (!from) return {};
      const check = node => {
        // An `export` without `from` and an `import()` of a computed name have no string here and
        // are skipped.
        const name = node.source?.value;
        const isTypeOnly = node.importKind === 'type' || node.exportKind === 'type';
        if (typeof name !== 'string' || (isTypeOnly && !countsTypes)) return;
        const message = findFault({ file: context.filename, from, name, node });
        if (message) context.report({ node, message });
      };
      return {
        ImportDeclaration: check,
        ExportNamedDeclaration: check,
        ExportAllDeclaration: check,
        ImportExpression: check,
        ...(countsTypes && { TSImportType: check }),
      };
    },
  };
}

module.exports = {
  meta: { name: 'house' },
  rules: {
    ...textRules,
    'import-direction': importRule(({ file, from, name }) => {
      if (/^@(backend|test)\//.test(name)) return 'The application imports neither the local back end nor test code.';
      // Packages give no path, and tests or files outside `src` give no name: this rule lets them
      // pass.
      const target = importedPath(file, name);
      const to = target && moduleName(target);
      return to && !mayImport(from, to) && `${from} must not import ${to}: imports run ${FLOORS.join(' > ')}.`;
    }),
    'no-import-circle': importRule(
      ({ file, name }) => {
        const circle = circleThrough(file, name);
        return circle && `This import closes a circle: ${circle.join(' > ')}.`;
      },
      { countsTypes: true },
    ),
    'features-one-way': importRule(
      ({ file, name }) => {
        const ring = ringThrough(file, name);
        return ring && `Features import one way, and ${ring.join(', ')}. Move what they share into the lower one.`;
      },
      { countsTypes: true },
    ),
    'device-packages': importRule(({ from, name, node }) => {
      if (folderOf(from) === 'platform') return undefined;
      // The imported name counts, not the local one, so `import { Platform as P }` is caught too.
      const imported = name === 'react-native' ? (node.specifiers ?? []).map(it => it.imported?.name) : [];
      const facility = DEVICE_PACKAGE.test(name) ? name : imported.find(it => DEVICE_FACILITIES.has(it));
      return facility && `${facility} talks to the device: use it through src/platform.`;
    }),
  },
};
