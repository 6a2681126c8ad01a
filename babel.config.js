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

module.exports = {
  presets: ['module:@react-native/babel-preset'],
  plugins: [
    'babel-plugin-react-compiler',
    // Syntax that libraries ship and the preset leaves alone.
    '@babel/plugin-transform-export-namespace-from',
    '@babel/plugin-transform-class-static-block',
    importMeta,
    buildSettings,
  ],
};
