export { Authentication } from './authentication/Authentication';
export * from './featureModule/AppFeatureModule';
export { overrideUserAgent } from './userAgent/overrideUserAgent';
