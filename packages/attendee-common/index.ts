export * from './featureModule/AppFeatureModule';
