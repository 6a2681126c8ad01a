/*
 * Gathers the test helpers behind one import. Importing it also registers two hooks: each test
 * starts with a connected network, and afterwards a platform that `poseAs` has replaced is put
 * back.
 */
import { fakeNetwork } from './connection';
import { restorePlatform } from './platform';

export { tap } from 'pellucine/testing';
export { leaveApp, returnToApp } from './appState';
export { setConnected } from './connection';
export { installBackButton, sendFocus, type TestNavigator, type TestScreens, TestStack } from './navigation';
export { pass } from './pass';
export { poseAs } from './platform';
export { recordAnalytics } from './recordAnalytics';
export { signIn, signOut } from './session';
export { swipeToPage } from './swipeToPage';
export { METRICS, renderInRoot, TestRoot } from './TestRoot';

beforeEach(() => fakeNetwork());
afterEach(() => restorePlatform());
