/** Hermes cannot parse `import.meta`, which some libraries read for their settings. */
const importMeta = ({ types: t }) => ({
  visitor: {
    MetaProperty: path => path.node.meta.name === 'import' && path.replaceWith(t.objectExpression([])),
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
  ],
};
