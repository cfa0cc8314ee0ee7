/*
 * Collects what the native packages of one phone system offer to JavaScript, from their sources
 * and without a build. Expo's modules are read from Kotlin and Swift with regular expressions and
 * a count of braces, React Native's modules and views through its own generator. Both halves ask
 * the autolinking tool which packages a build would link, run side by side and are merged at the
 * end. If either half fails, the whole reading fails.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';

import { SetupError } from './buildConfig';
import { filesUnder } from './buildOnce';
import { runTool } from './tools';

/** A type as React Native's own generator writes it down. */
export interface NativeType {
  type: string;
  name?: string;
  properties?: { name: string; optional: boolean; typeAnnotation: NativeType }[];
  typeAnnotation?: NativeType;
  elementType?: NativeType;
  params?: { name: string; optional: boolean; typeAnnotation: NativeType }[];
  returnTypeAnnotation?: NativeType;
}

export interface ReactNativeModule {
  methods: { name: string; typeAnnotation: NativeType }[];
  eventEmitters?: { name: string }[];
  aliases: Record<string, NativeType>;
}

/**
 * Views and classes hold whole definitions of their own, and the lists hold bare names without
 * parameters or types.
 */
export interface ExpoDefinition {
  name?: string;
  functions: string[];
  asyncFunctions: string[];
  values: string[];
  props: string[];
  events: string[];
  views: Record<string, ExpoDefinition>;
  classes: Record<string, ExpoDefinition>;
}

/** Everything that a phone's native half offers to JavaScript. */
export interface NativeInterfaces {
  /**
   * The key is the name that a module declares, or its file's name where none can be read.
   */
  expo: Record<string, ExpoDefinition>;
  modules: Record<string, ReactNativeModule>;
  views: string[];
}

export type PhoneSystem = 'android' | 'ios';

/**
 * `T` is the caller's word for the shape of the tool's JSON, which is not checked here.
 */
async function listLinkedPackages<T>(args: string[]): Promise<T> {
  const { ok, output } = await runTool('expo-modules-autolinking', [...args, '--json']);
  if (!ok) throw new SetupError(`${output}\nThe packages that a phone's build links could not be listed.`);
  return JSON.parse(output);
}

/** The text between the brace that opens at or after `from` and its partner, and where that ends. */
function blockAfter(text: string, from: number) {
  // Callers pass a place after which a brace is sure to follow. For `a { b { c } }` the depth runs
  // 1, 2, 1, 0, so the body is what stands between the outer pair, and `end` lies just past it,
  // ready for slicing.
  const start = text.indexOf('{', from);
  let depth = 0;
  for (let at = start; at < text.length; at += 1) {
    if (text[at] === '{') depth += 1;
    else if (text[at] === '}') depth -= 1;
    if (depth === 0) return { body: text.slice(start + 1, at), end: at + 1 };
  }
  throw new Error('A brace is not closed');
}

const stringsIn = (text: string) => [...text.matchAll(/"([^"]+)"/g)].map(([, string = '']) => string);

/** Names may stand in a constant of the same file: `Name(moduleName)`, `Events(cameraEvents)`. */
function namesIn(list: string, file: string) {
  // A single bare word is taken for a constant and looked up in the whole file. Anything else
  // yields its quoted strings, and an empty list yields none.
  const constant = /^\s*(\w+)\s*$/.exec(list)?.[1];
  if (!constant) return stringsIn(list);
  // Finds `val events = arrayOf("a", "b")` in Kotlin and `let events = ["a", "b"]` in Swift, up to
  // the closing bracket, or one plain string. A constant that is written otherwise gives no names.
  const value = new RegExp(`(?:val|let) ${constant}\\b[^=]*=\\s*("[^"]*"|(?:arrayOf\\(|\\[)[^\\])]*)`).exec(file);
  return stringsIn(value?.[1] ?? '');
}

/** Reads the language in which Expo's modules describe themselves, in Kotlin and in Swift alike. */
function readDefinition(text: string, file: string): ExpoDefinition {
  const parts: Pick<ExpoDefinition, 'views' | 'classes'> = { views: {}, classes: {} };
  let rest = text;
  // Each pass cuts the first nested block out of `rest`, so that its functions, props and events
  // are credited to the view or class and not to the module around it. The recursion handles
  // blocks within that block.
  for (let match; (match = /\b(View|Class)(?:<[^>]*>)?\(([^)]*)\)\s*\{/.exec(rest));) {
    const [opening, kind, subject = ''] = match;
    const { body, end } = blockAfter(rest, match.index + opening.length - 1);
    // A quoted name wins, then the type in `PlayerView::class` or `PlayerView.self`. Blocks
    // without either share the name `default`, and a later one of the same name replaces the
    // earlier.
    const name = stringsIn(subject)[0] ?? /(\w+)(::class|\.self)/.exec(subject)?.[1] ?? 'default';
    parts[kind === 'View' ? 'views' : 'classes'][name] = readDefinition(body, file);
    rest = rest.slice(0, match.index) + rest.slice(end);
  }
  // Only a name written as a string in first place is found. The word boundary keeps `Function`
  // from matching inside `AsyncFunction`, and the bracket that must follow keeps `Prop` from
  // matching `Property`.
  const named = (word: string) =>
    [...rest.matchAll(new RegExp(`\\b${word}(?:<[^>]*>)?\\(\\s*"([^"]+)"`, 'g'))].map(([, name = '']) => name);
  // Takes everything from the word `Constants` to the end of the definition. In it, `"size" to` in
  // Kotlin and `"size":` in Swift both yield `size`.
  const [constants = ''] = /\bConstants\b[\s\S]*/.exec(rest) ?? [];
  return {
    ...parts,
    name: namesIn(/\bName\(([^)]*)\)/.exec(rest)?.[1] ?? '', file)[0],
    functions: [...named('Function'), ...named('StaticFunction')],
    asyncFunctions: [...named('AsyncFunction'), ...named('StaticAsyncFunction')],
    values: [
      ...named('Constant'),
      ...named('Property'),
      ...[...constants.matchAll(/"(\w+)"(?: to|:)/g)].map(([, name = '']) => name),
    ],
    props: named('Prop'),
    events: [...rest.matchAll(/\bEvents\(([^)]*)\)/g)].flatMap(([, list = '']) => namesIn(list, file)),
  };
}

async function readExpoModules(system: PhoneSystem) {
  type Place = { podspecDir?: string; sourceDir?: string };
  const { modules } = await listLinkedPackages<{ modules: { pods?: Place[]; projects?: Place[] }[] }>([
    'resolve',
    '-p',
    system === 'ios' ? 'apple' : 'android',
  ]);
  const places = modules.flatMap(({ pods, projects }) => pods ?? projects ?? []);
  const sources = places
    .flatMap(({ podspecDir, sourceDir }) => filesUnder(podspecDir ?? sourceDir ?? ''))
    .filter(file => /\.(kt|swift)$/.test(file));
  const found: NativeInterfaces['expo'] = {};
  for (const file of sources) {
    const text = readFileSync(file, 'utf8');
    // `func?` covers Kotlin's `fun` and Swift's `func`. No other brace can stand between the
    // match's start and the one that opens the definition, so blockAfter may start at `at`. Files
    // without a definition are skipped.
    const at = text.search(/\bfunc? definition\(\)[^{]*ModuleDefinition[^{]*\{/);
    if (at < 0) continue;
    const definition = readDefinition(blockAfter(text, at).body, text);
    found[definition.name ?? path.parse(file).name] = definition;
  }
  return found;
}

type Schema = { excludedPlatforms?: string[] } & (
  | { type: 'Component'; components: Record<string, unknown> }
  | {
      type: 'NativeModule';
      moduleName: string;
      aliasMap: ReactNativeModule['aliases'];
      spec: Omit<ReactNativeModule, 'aliases'>;
    }
);

interface Codegen {
  combineSchemasInFileList(
    folders: string[],
    system: PhoneSystem,
    exclude: null,
    libraryName: string,
  ): { modules: Record<string, Schema> };
}

/** React Native's own generator reads the typed interfaces of its modules and views, and of each linked library. */
async function readReactNativeModules(system: PhoneSystem): Promise<Omit<NativeInterfaces, 'expo'>> {
  // Resolving from React Native's own folder finds the generator that belongs to it, even where
  // npm has nested that package.
  const { combineSchemasInFileList }: Codegen = createRequire(require.resolve('react-native/package.json'))(
    '@react-native/codegen/lib/cli/combine/combine-js-to-schema.js',
  );
  const { dependencies } = await listLinkedPackages<{ dependencies: Record<string, { root: string }> }>([
    'react-native-config',
    '-p',
    system,
  ]);
  const folders = Object.values(dependencies).flatMap(({ root }) => {
    const { codegenConfig }: { codegenConfig?: { jsSrcsDir?: string } } = JSON.parse(
      readFileSync(path.join(root, 'package.json'), 'utf8'),
    );
    // A library without `codegenConfig` has no typed interfaces to read. One that names no folder
    // is searched from its root.
    return codegenConfig ? [path.join(root, codegenConfig.jsSrcsDir ?? '.')] : [];
  });
  const modules: NativeInterfaces['modules'] = {};
  const views: string[] = [];
  // The first folder is found from the working directory, so this must run at the project's root.
  for (const folder of [path.resolve('node_modules/react-native/src'), ...folders]) {
    for (const schema of Object.values(combineSchemasInFileList([folder], system, null, 'all').modules)) {
      if (schema.type === 'Component') views.push(...Object.keys(schema.components));
      // Modules in C++ are shared by both systems, whatever their interface says.
      else if (
        schema.moduleName.endsWith('Cxx') ||
        !schema.excludedPlatforms?.some(it => it.toLowerCase() === system)
      ) {
        // Excluded platforms are compared in lower case, so `iOS` matches `ios`. A module found
        // again in a later folder replaces the earlier one.
        modules[schema.moduleName] = { ...schema.spec, aliases: schema.aliasMap };
      }
    }
  }
  return { modules, views };
}

/** Reads them from the sources of the packages that a build would link. */
export async function readNativeInterfaces(system: PhoneSystem): Promise<NativeInterfaces> {
  const [expo, reactNative] = await Promise.all([readExpoModules(system), readReactNativeModules(system)]);
  return { expo, ...reactNative };
}
