/**
 * Checks that literals which look like text keys have a text, and that no key gets two rows by
 * accident. The tables are read as plain text with regular expressions, so rows and group names
 * must keep their layout of two spaces and single quotes. Both rules share one reading, made when
 * first needed, so a process that stays open does not see later edits.
 */
const { readdirSync, readFileSync } = require('node:fs');
const path = require('node:path');

const { SRC } = require('./importGraph');

const BUILT_IN = path.join(SRC, 'services/content/builtIn');
const GROUP_TABLE = path.join(BUILT_IN, 'index.ts');
const OWN_TEXTS = path.join(SRC, 'services/translations/ownTexts.ts');

const ROW = /^ {2}(\/\* again \*\/ *)?\[\s*'([^']+)'/gm;
const GROUP_NAME = /^ {2}'([\w.]+)':/gm;
/** `common.fullname`. Whatever else goes through `t` may be a sentence, which is shown as it stands. */
const DOTTED_KEY = /^ ?[a-z]\w+(\.[\w-]+)+$/;
const RESULT_CODE = /^[A-Z]{1,3}\d{3}$/;

function rowsOf(file) {
  const source = readFileSync(file, 'utf8');
  // A match begins at the start of its line, so the number of pieces before it is the line number,
  // counted from 1.
  return [...source.matchAll(ROW)].map(({ 1: mark, 2: key, index }) => ({
    file,
    key,
    isAgain: Boolean(mark),
    line: source.slice(0, index).split('\n').length,
  }));
}

function readTexts() {
  const groupFiles = readdirSync(BUILT_IN).map(name => path.join(BUILT_IN, name));
  // The group table holds names of groups instead of rows, so it is read separately below.
  const files = [OWN_TEXTS, ...groupFiles.filter(file => file !== GROUP_TABLE)];
  const rows = files.flatMap(rowsOf);
  const keys = new Set(rows.map(row => row.key));
  const groups = [...readFileSync(GROUP_TABLE, 'utf8').matchAll(GROUP_NAME)].map(match => match[1]);
  const firstWords = new Set([...keys, ...groups].map(key => key.split('.')[0]));
  return { files, rows, keys, groups, firstWords };
}

let known;
const texts = () => (known ??= readTexts());

/** Whether a literal is what `t` or `c` gets as its key, alone or as one side of a choice. */
function isLookedUp(node) {
  const { parent } = node;
  // The test of a condition is not its result: in `t(isNew ? 'form.add' : 'form.edit')` both sides
  // climb to the call, but a literal inside the test does not.
  const isSide = parent.type === 'ConditionalExpression' ? parent.test !== node : parent.type === 'LogicalExpression';
  if (isSide) return isLookedUp(parent);
  if (parent.type !== 'CallExpression' || parent.arguments[0] !== node) return false;
  return ['t', 'c'].includes(parent.callee.name ?? parent.callee.property?.name);
}

/** `c(key).value || 'Tamam'`: a text that only the server's content may hold. */
function hasFallback({ parent: call }) {
  if (call.callee?.name !== 'c' || call.parent.type !== 'MemberExpression') return false;
  const choice = call.parent.parent;
  return choice.type === 'LogicalExpression' && choice.operator !== '&&' && choice.left === call.parent;
}

function lacksText(node) {
  const { keys, groups, firstWords } = texts();
  const { value } = node;
  if (typeof value !== 'string' || keys.has(value) || hasFallback(node)) return false;
  // What `t` or `c` gets must be a full key, so a group's name or a stem is reported here,
  // although it would pass further down.
  if (isLookedUp(node)) return DOTTED_KEY.test(value) || RESULT_CODE.test(value);
  // Most keys wait in a table or a property. There a group's name, or the stem of several keys, is in order too.
  if (!DOTTED_KEY.test(value) || !firstWords.has(value.split('.')[0])) return false;
  // If `common.name.first` has a row, `common.name` passes as its stem.
  return !groups.includes(value) && ![...keys].some(key => key.startsWith(`${value}.`));
}

function doublingOf(row) {
  const twins = texts().rows.filter(other => other !== row && other.key === row.key);
  // `every` also holds for no twins at all, so a marked row that stands alone is reported as well.
  if (row.isAgain && twins.every(twin => twin.isAgain)) return `"${row.key}" is marked "again", but has no first row.`;
  // An unmarked row clashes with another unmarked one in any file, a marked row only with a marked
  // one in its own file. One first row and one repeat in each of several files are therefore in
  // order.
  const twin = twins.find(other => (row.isAgain ? other.isAgain && other.file === row.file : !other.isAgain));
  return (
    twin &&
    `"${row.key}" also stands in ${path.basename(twin.file)}:${twin.line}. Keep one, or begin the row that repeats it on purpose with /* again */.`
  );
}

module.exports = {
  'key-has-text': {
    create(context) {
      if (!context.filename.startsWith(SRC) || /\.test\.tsx?$/.test(context.filename)) return {};
      if (texts().files.includes(context.filename)) return {};
      return {
        Literal(node) {
          if (lacksText(node)) context.report({ node, message: `No text has the key "${node.value}".` });
        },
      };
    },
  },
  'no-doubled-key': {
    create: context => ({
      Program() {
        for (const row of texts().rows.filter(({ file }) => file === context.filename)) {
          const message = doublingOf(row);
          if (message) context.report({ loc: { line: row.line, column: 2 }, message });
        }
      },
    }),
  },
};
