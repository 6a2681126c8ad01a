import { Platform } from 'react-native';

let replaced: { restore(): void } | undefined;

/** Sets `Platform.OS` until the test ends. Tests run as iOS otherwise. */
export function poseAs(os: typeof Platform.OS) {
  replaced = jest.replaceProperty(Platform, 'OS', os);
}

export function restorePlatform() {
  replaced?.restore();
  replaced = undefined;
}
