// Starts a finished bundle in an engine that lacks what the phone's lacks, with mute native modules, opens Tickets and
// Discover as a guest and loads each of its modules: what would fail, or make the start slow, only on a phone fails here.
// usage: node scripts/tryBundle.mjs BUNDLE SOURCE_MAP HERMES_COMPILER
import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { relative, resolve } from 'node:path';
import { createContext, runInContext } from 'node:vm';

const [, , file, sourceMap, compiler] = process.argv;
const bundle = readFileSync(file, 'utf8');
const { sections } = JSON.parse(readFileSync(sourceMap, 'utf8'));
const sources = sections.flatMap(({ map }) => map.sources);
const sourcesContent = sections.flatMap(({ map }) => map.sourcesContent);
const nativeCalls = new Set();
const failures = new Set();
const FRAME = { x: 0, y: 0, width: 390, height: 780 };
const nativeConstants = {
  DeviceInfo: { Dimensions: { window: { width: 390, height: 780, scale: 2, fontScale: 1 } } },
  PlatformConstants: { reactNativeVersion: {}, Version: 34 },
  RNCSafeAreaContext: {
    initialWindowMetrics: { insets: { top: 0, right: 0, bottom: 0, left: 0 }, frame: FRAME },
  },
};
/** Few modules are asked for an answer while the app loads. */
const nativeAnswers = {
  getLocales: [],
  getSupportedPerformanceEntryTypes: [],
  isAuthenticated: Promise.resolve(false),
};

const waiting = [];
const later = task => waiting.push(task);

const phone = createContext({
  atob,
  btoa,
  TextDecoder,
  TextEncoder,
  later,
  setTimeout: later,
  setInterval: () => 0,
  setImmediate: later,
  clearTimeout() {},
  clearInterval() {},
  clearImmediate() {},
  requestAnimationFrame: later,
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
  delete globalThis.FinalizationRegistry;`);
/** Evaluated before any root is mounted. */
const MOST_START_MODULES = 260;
/** Large or slow libraries, which wait until a screen uses them. */
const LAZY_LIBRARIES = {
  'The phone-number library': /libphonenumber-js\/metadata\./,
  'The calendar': /react-native-calendars\//,
  'The map': /react-native-maps\//,
  'The HTML renderer': /@native-html\//,
  'The effect runtime': /node_modules\/effect\//,
};
/** With its id and, if it has any, its dependencies. */
const END_OF_MODULE = /^\},(\d+)(?:,\[|\);$)/gm;
const modules = [...bundle.matchAll(END_OF_MODULE)];
if (modules.length === 0) failures.add('No modules were found in it');
/** By module id: the source map lists the polyfills first, and then the modules from the entry file on. */
const moduleSources = sources.slice(sources.indexOf(resolve('index.js')));
for (const [library, path] of Object.entries(LAZY_LIBRARIES)) {
  if (!moduleSources.some(source => path.test(source))) failures.add(`${library} is not in it`);
}

if (sources.some(source => /\/date-fns\/index\.c?js$/.test(source))) {
  failures.add("It holds all of date-fns: import 'date-fns/subDays', not 'date-fns'");
}

/** The ids of the modules that have been evaluated: each one ends by adding its own. */
const evaluated = run('globalThis.evaluated = []');
run(bundle.replace(END_OF_MODULE, ';globalThis.evaluated.push($1);$&'));

console.log(`start-modules ${evaluated.length}`);
if (evaluated.length > MOST_START_MODULES) {
  failures.add(`Its start evaluates ${evaluated.length} modules, more than ${MOST_START_MODULES}`);
}
expectNoLazyLibrary(0, 'at start');

expect(
  run(`typeof Intl.PluralRules === 'function'`),
  'plural rules, without which texts show their raw pattern',
);
expect(nativeCalls.has('AuthenticationEventEmitter.addListener'), 'to listen for sign-ins');
expect(nativeCalls.has('HTTPClientBridge.getUserAgent'), 'to ask for the user agent');

await expectLightTickets();
await open('Discovery', 'home/HomeEffects.tsx');
expectLazyLibraries();
for (const [, id] of modules) run(`__r(${id})`);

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

function sourceOfLine(line) {
  const position = bundle.split('\n', line - 1).join('\n').length;
  return moduleSources[modules.find(({ index }) => index > position)?.[1]] ?? '';
}

/** Whoever opens their tickets at the door doesn't wait for another feature's code. */
async function expectLightTickets() {
  for (const source of await open('Tickets', 'myTickets/ScreenTitle.tsx')) {
    if (/\/packages\/(?!attendee-common|attendee-tickets|pellucine)/.test(source)) {
      failures.add(`Opening Tickets evaluates ${relative('.', source)}`);
    }
  }
}

/** Mounts a root and lets its screen appear. Returns the sources of the modules that this evaluates. */
async function open(root, screen) {
  const before = evaluated.length;
  const parameters = { rootTag: before, initialProps: { identifier: root }, fabric: true };
  // The app's own `queueMicrotask` comes from a native module.
  run(`Object.defineProperty(globalThis, 'queueMicrotask', { value: later });
    RN$AppRegistry.runApplication('${root}', ${JSON.stringify(parameters)});`);
  for (let turn = 0; turn < 100; turn++) {
    for (const task of waiting.splice(0)) task();
    await new Promise(resolve => setImmediate(resolve));
  }
  const opened = evaluated.slice(before).map(id => moduleSources[id]);
  const hasFailed = opened.some(source => source.endsWith('featureModule/FailedRoot.tsx'));
  if (hasFailed || !opened.some(source => source.endsWith(screen))) failures.add(`${root} does not open`);
  expectNoLazyLibrary(before, `when ${root} opens`);
  return opened;
}

/** Loads our modules, apart from the guides' and those that wrap a library: none may evaluate one before it is used. */
function expectLazyLibraries() {
  for (const [, id] of modules) {
    const source = moduleSources[id];
    if (/node_modules\/|components\/calendar\/|device\/AreaMap\.|packages\/guides\//.test(source)) continue;
    const before = evaluated.length;
    run(`__r(${id})`);
    expectNoLazyLibrary(before, `by ${relative('.', source)}`);
  }
}

function expectNoLazyLibrary(before, when) {
  const sourcesSince = evaluated.slice(before).map(id => moduleSources[id]);
  for (const [library, path] of Object.entries(LAZY_LIBRARIES)) {
    if (sourcesSince.some(source => path.test(source))) failures.add(`${library} is evaluated ${when}`);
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
  // The bytecode goes to the standard output: the compiler would replace `/dev/null` by a file.
  const { status, stderr } = spawnSync(compiler, ['-emit-binary', '-O0', '-'], {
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
