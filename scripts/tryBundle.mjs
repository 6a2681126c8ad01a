// Starts a finished bundle in an engine that lacks what the phone's lacks, with mute native modules, and loads
// each of its modules: what would fail only on a phone fails here.
// usage: node scripts/tryBundle.mjs BUNDLE SOURCE_MAP HERMES_COMPILER
import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { relative } from 'node:path';
import { createContext, runInContext } from 'node:vm';

const [, , file, sourceMap, compiler] = process.argv;
const bundle = readFileSync(file, 'utf8');
const { sources, sourcesContent } = JSON.parse(readFileSync(sourceMap, 'utf8'));
const nativeCalls = new Set();
const failures = new Set();
const nativeConstants = {
  DeviceInfo: { Dimensions: { window: { width: 390, height: 780, scale: 2, fontScale: 1 } } },
  PlatformConstants: { reactNativeVersion: {}, Version: 34 },
};
/** Few modules are asked for an answer while the app loads. */
const nativeAnswers = { getLocales: [], getSupportedPerformanceEntryTypes: [] };

const phone = createContext({
  atob,
  btoa,
  TextEncoder,
  setTimeout: () => 0,
  setInterval: () => 0,
  setImmediate: () => 0,
  clearTimeout() {},
  clearInterval() {},
  clearImmediate() {},
  requestAnimationFrame: () => 0,
  cancelAnimationFrame() {},
  nativePerformanceNow: () => performance.now(),
  nativeModuleProxy: new Proxy({}, { get: (_, name) => nativeModule(String(name)) }),
  nativeFabricUIManager: nativeModule('UIManager'),
  __nativeComponentRegistry__hasComponent: () => true,
  RN$Bridgeless: true,
  RN$registerCallableModule() {},
});
const run = code => runInContext(code, phone, { filename: file });

run(`globalThis.global = globalThis;
  const intl = ['DateTimeFormat', 'NumberFormat', 'Collator', 'getCanonicalLocales'];
  for (const name of Object.getOwnPropertyNames(Intl)) if (!intl.includes(name)) delete Intl[name];
  for (const name of ['toSorted', 'toSpliced']) delete Array.prototype[name];
  delete Intl.NumberFormat.prototype.formatToParts;
  delete Array.fromAsync;
  delete Object.groupBy;
  delete Map.groupBy;
  delete globalThis.FinalizationRegistry;
  delete globalThis.Iterator;`);
/** The phone-number library's large table, with a marker that tells when it is evaluated. */
const PHONE_TABLE = /"country_calling_codes": ?\{/g;
const modules = [...bundle.matchAll(/^\},(\d+),\[/gm)];
if (modules.length === 0) failures.add('No modules were found in it');
const moduleSources = findModuleSources();
/** A constant of the module on which all of the guides' effect runtime builds, marked in the same way. */
const EFFECT_CORE = /EffectTypeId = (?=["`]~effect\/Effect["`])/g;
run(
  withLibraryMarkers(bundle)
    .replace(PHONE_TABLE, '"country_calling_codes": (globalThis.hasPhoneTable = true) && {')
    .replace(EFFECT_CORE, '$&(globalThis.hasEffectRuntime = true) && '),
);
if (run('globalThis.hasEffectRuntime')) failures.add('The effect runtime is evaluated at start');

expect(
  run(`typeof Intl.PluralRules === 'function'`),
  'plural rules, without which texts show their raw pattern',
);
expect(nativeCalls.has('AuthenticationEventEmitter.addListener'), 'to listen for sign-ins');
expect(nativeCalls.has('HTTPClientBridge.getUserAgent'), 'to ask for the user agent');

expectLightPrefetch();
expectLazyLibraries();
for (const [, id] of modules) run(`__r(${id})`);
if (!run('globalThis.hasEffectRuntime')) failures.add('The marker of the effect runtime was not found');

/** Libraries ask whether the first two exist before they use them; nothing uses the part of react-native with the others. */
const harmless = ['document', 'Buffer', 'VirtualViewMode', 'VirtualViewRenderState'];
/** Checks of digit grouping for finding numbers in running text; parsing a number never reaches them. */
const UNUSED_SOURCE = /libphonenumber-js\/\w+\/findNumbers\/Leniency\.js$/;
const hasDocument = run(`'document' in globalThis`);
for (const { name, line } of undeclared()) {
  // Its `reset` reaches this only where a global `document` exists.
  if (name === 'HTMLFormElement' && sourceOfLine(line).includes('/react-hook-form/') && !hasDocument)
    continue;
  if (!harmless.includes(name) && !run(`'${name}' in globalThis`) && !UNUSED_SOURCE.test(sourceOfLine(line)))
    failures.add(`There is no ${name} (line ${line})`);
}

/** intl-messageformat has a `formatToParts` of its own, and sets the options only for patterns that ask for them. */
const HARMLESS_INTL = /node_modules\/(intl-messageformat|@formatjs\/icu-skeleton-parser)\//;
// Numbers are formatted long after their module has loaded, so only the sources show these.
for (const [index, source] of sources.entries()) {
  if (HARMLESS_INTL.test(source)) continue;
  for (const feature of missingOnIos(sourcesContent[index]))
    failures.add(`Intl.NumberFormat has no ${feature} on iOS (${relative('.', source)})`);
}

if (failures.size > 0) {
  console.error([`${file} fails on a phone:`, ...failures].join('\n  '));
  process.exit(1);
}

function expect(holds, what) {
  if (!holds) failures.add(`The start of the app forgets ${what}`);
}

/** The source map lists the modules in the bundle's order, after the polyfills; the phone table aligns the two. */
function findModuleSources() {
  const tablePosition = bundle.search(PHONE_TABLE);
  const tableSource = sources.findIndex(source => /libphonenumber-js\/metadata\./.test(source));
  if (tablePosition < 0 || tableSource < 0) throw new Error('The phone-number table is not in the bundle');
  return sources.slice(tableSource - modules.findIndex(({ index }) => index > tablePosition));
}

function sourceOfLine(line) {
  const position = bundle.split('\n', line - 1).join('\n').length;
  return moduleSources[modules.findIndex(({ index }) => index > position)] ?? '';
}

/** Adds a last statement to these libraries' main modules that tells when they have been evaluated. */
function withLibraryMarkers(code) {
  const mainModules = {
    hasCalendar: /react-native-calendars\/src\/calendar\/index\./,
    hasMap: /react-native-maps\/src\/MapView\./,
    hasHtmlRenderer: /@native-html\/render\/src\/index\./,
  };
  const ends = Object.entries(mainModules).map(([marker, path]) => {
    const end = modules[moduleSources.findIndex(source => path.test(source))];
    if (!end) throw new Error(`No module of the bundle matches ${path}`);
    return { marker, index: end.index };
  });
  // From the back, so that an insertion moves no place that is still to be used.
  return ends
    .sort((a, b) => b.index - a.index)
    .reduce(
      (all, { marker, index }) => `${all.slice(0, index)};globalThis.${marker} = true;${all.slice(index)}`,
      code,
    );
}

/** Discover mounts the guides' prefetch with its first frame, for guests too. */
function expectLightPrefetch() {
  for (const name of ['saved/useSavedDataPrefetch.ts', 'data/runtime/useExecuteEffect.ts']) {
    const [, id] = modules[moduleSources.findIndex(source => source.endsWith(`guides/${name}`))];
    run(`__r(${id})`);
    if (run('globalThis.hasEffectRuntime')) return failures.add(`The effect runtime is evaluated by ${name}`);
  }
}

/** Loads our modules, apart from the calendar's and the map's own: none may evaluate a large library before it is used. */
function expectLazyLibraries() {
  const markers = {
    hasPhoneTable: 'The phone-number library',
    hasCalendar: 'The calendar',
    hasMap: 'The map',
    hasHtmlRenderer: 'The HTML renderer',
  };
  for (const [index, [, id]] of modules.entries()) {
    const source = moduleSources[index];
    if (/node_modules\/|components\/calendar\/|device\/AreaMap\./.test(source)) continue;
    run(`__r(${id})`);
    for (const [marker, library] of Object.entries(markers)) {
      if (run(`globalThis.${marker}`))
        return failures.add(`${library} is evaluated at start or by ${relative('.', source)}`);
    }
  }
}

/** The forms after "::" are how a translated text asks for the same options. */
function missingOnIos(source) {
  const code = source.replace(/^\s*(\/\/|\/?\*).*$/gm, '');
  const formatsOnlyDates = code.includes('DateTimeFormat') && !code.includes('NumberFormat');
  return [
    /\.formatToParts\b/.test(code) && !formatsOnlyDates && 'formatToParts',
    /\bnotation\b.*['"`]compact['"`]|number, *::[^}]*(compact-|\bKK?\b)/.test(code) && "notation: 'compact'",
    /\bsignDisplay\b|number, *::[^}]*(sign-|\+[!?_])/.test(code) && 'signDisplay',
  ].filter(Boolean);
}

/** The globals that the code uses without asking first whether they exist; the compiler tells in strict mode. */
function undeclared() {
  const options = ['-emit-binary', '-O0', '-out', '/dev/null', '-'];
  const { status, stderr } = spawnSync(compiler, options, {
    input: `'use strict';${bundle}`,
    maxBuffer: 1e9,
  });
  if (status !== 0) throw new Error(`The compiler refuses the bundle in strict mode:\n${stderr}`);
  return [...String(stderr).matchAll(/:(\d+):\d+: warning: the variable "(.+)" was not declared/g)].map(
    ([, line, name]) => ({ line, name }),
  );
}

/** Hardly answers, but notes who was called and what the app reports as broken. */
function nativeModule(name) {
  return new Proxy(
    {},
    {
      get: (_, method) => {
        if (method === 'getConstants') return () => nativeConstants[name] ?? {};
        return (...values) => {
          nativeCalls.add(`${name}.${String(method)}`);
          if (method === 'reportException' && values[0].isFatal) failures.add(describe(values[0]));
          return nativeAnswers[method];
        };
      },
    },
  );
}

function describe({ message, stack }) {
  const [first] = stack;
  return `${message} (${first?.methodName}, line ${first?.lineNumber})`;
}
