const { readFileSync } = require('node:fs');
const { getDefaultConfig, mergeConfig } = require('@react-native/metro-config');

module.exports = mergeConfig(getDefaultConfig(__dirname), {
  // Other settings and another Babel configuration make other code of the same file.
  cacheVersion: `${process.env.QUORVIA_SETTINGS} ${readFileSync(`${__dirname}/babel.config.js`)}`,
  transformer: {
    // A screen's code is evaluated when it is first used, not when its package loads.
    getTransformOptions: async () => ({ transform: { inlineRequires: true } }),
  },
});
