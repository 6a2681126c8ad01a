const { getDefaultConfig, mergeConfig } = require('@react-native/metro-config');

module.exports = mergeConfig(getDefaultConfig(__dirname), {
  transformer: {
    // A screen's code is evaluated when it is first used, not when its package loads.
    getTransformOptions: async () => ({ transform: { inlineRequires: true } }),
  },
});
