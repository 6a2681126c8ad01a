/** Hermes cannot parse `import.meta`, which some libraries read for their settings. */
const importMeta = ({ types: t }) => ({
  visitor: {
    MetaProperty: path => path.node.meta.name === 'import' && path.replaceWith(t.objectExpression([])),
  },
});

/** A phone has no environment: what the build's holds for the settings goes into the code as text. */
const buildSettings = ({ types: t }) => ({
  visitor: {
    MemberExpression: path =>
      path.matchesPattern('process.env.QUORVIA_SETTINGS') &&
      path.replaceWith(t.valueToNode(process.env.QUORVIA_SETTINGS)),
  },
});

/**
 * An import without names is there for its effect. Metro would put it off with all others as soon as the same
 * file also names something of that module; a plain call it leaves in its place.
 */
const effectImports = ({ types: t }) => ({
  visitor: {
    ImportDeclaration: path =>
      path.node.specifiers.length === 0 &&
      path.replaceWith(t.expressionStatement(t.callExpression(t.identifier('require'), [path.node.source]))),
  },
});

/**
 * The HTML renderer's packages import all of ramda for two of its functions, and all tables of HTML entities for
 * three that need none: some 500 kB of the bundle.
 */
const lightImports = ({ types: t }) => ({
  visitor: {
    ImportDeclaration(path, { filename }) {
      const { source, specifiers } = path.node;
      if (source.value === 'entities' && /[/\\]dom-serializer[/\\]/.test(filename)) {
        source.value = 'entities/lib/escape.js';
      }
      if (source.value === 'ramda') {
        path.replaceWithMultiple(
          specifiers.map(({ imported, local }) =>
            t.importDeclaration(
              [t.importDefaultSpecifier(local)],
              t.stringLiteral(`ramda/src/${imported.name}`),
            ),
          ),
        );
      }
    },
  },
});

/**
 * Hermes knows Unicode's classes of characters. The preset would write out all that belong to `\p{L}` or `\p{Lu}`,
 * which makes some 130 kB of bytecode out of a few patterns of libraries.
 */
const nativeCharacterClasses = () => ({
  visitor: {
    RegExpLiteral(path) {
      if (path.node.flags.includes('u') && /\\p\{/i.test(path.node.pattern)) path.skip();
    },
  },
});

const preset = 'module:@react-native/babel-preset';

/** Hermes runs classes and destructuring as they stand, faster than what the preset makes of them by default. */
const hermesOptions = {
  unstable_transformProfile: 'hermes-stable',
  customTransformOptions: { unstable_preserveDestructuring: true },
};

/**
 * A test loads only the exports of a package that it uses, as the phone does through Metro's inline requires.
 * Imports without names stay eager.
 */
const lazyPackageIndexes = {
  test: /packages[/\\]([^/\\]+[/\\]index|pellucine[/\\]PellucineComponents)\.ts$/,
  presets: [[preset, { lazyImportExportTransform: true }]],
};

module.exports = api => ({
  presets: [[preset, hermesOptions]],
  overrides: api.caller(caller => caller?.name === 'babel-jest') ? [lazyPackageIndexes] : [],
  plugins: [
    'babel-plugin-react-compiler',
    // Syntax that libraries ship and the preset leaves alone.
    '@babel/plugin-transform-export-namespace-from',
    importMeta,
    lightImports,
    nativeCharacterClasses,
    buildSettings,
    ...(api.caller(caller => caller?.name === 'metro') ? [effectImports] : []),
  ],
});
