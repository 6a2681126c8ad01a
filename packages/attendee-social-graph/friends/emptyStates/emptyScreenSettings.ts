/*
 * Holds the texts, pictures and button actions of the empty lists as constants built when the
 * module loads. Callers either take a constant directly or look one up by its type. Handlers that
 * only share the invite link are set here.
 */
import type { ImageSourcePropType } from 'react-native';
import { emptyCrowdPicture, noFriendsPicture } from '../images/pictures';
import { shareInviteLink } from '../shareInviteLink';

export const EmptyScreenTypes = {
  FOLLOWING_NO_SYNC: 'empty-following-no-sync',
  FOLLOWING_WITH_FOLLOWERS: 'empty-following-with-followers',
  FOLLOWING_NO_FOLLOWERS: 'empty-following-no-followers',
  FOLLOWER_EMPTY: 'empty-follower',
} as const;

type EmptyScreenType = (typeof EmptyScreenTypes)[keyof typeof EmptyScreenTypes];

/** The view translates the texts: when this file runs, the phone's language may not be known yet. */
export interface EmptyScreenSetting {
  type: EmptyScreenType;
  screenMessage: string;
  imageSource: ImageSourcePropType;
  buttonText: string;
  /** Missing where the action needs the navigation: `EmptyState` adds it. */
  buttonHandler?: () => void;
  screenMessage2?: string;
}

/**
 * The `undefined` keeps the place of the handler, which comes before the second text in the
 * parameters.
 */
export const EMPTY_SETTING_FOLLOWING_NO_SYNC = createEmptySetting(
  EmptyScreenTypes.FOLLOWING_NO_SYNC,
  'Find and follow friends',
  noFriendsPicture,
  'Find friends',
  undefined,
  'Start sharing events with friends who are already on Quorvia by syncing your phone contacts. You can change who you share with anytime.',
);

/**
 * Also without a handler. Its button says "Send invites", while `EmptyState` makes it open the
 * followers tab.
 */
export const EMPTY_SETTING_FOLLOWING_WITH_FOLLOWERS = createEmptySetting(
  EmptyScreenTypes.FOLLOWING_WITH_FOLLOWERS,
  'Check out your followers or invite some friends',
  noFriendsPicture,
  'Send invites',
);

export const EMPTY_SETTING_FOLLOWING_NO_FOLLOWERS = createEmptySetting(
  EmptyScreenTypes.FOLLOWING_NO_FOLLOWERS,
  'Get the party started',
  noFriendsPicture,
  'Send invites',
  shareInviteLink,
);

export const EMPTY_SETTING_FOLLOWER_EMPTY = createEmptySetting(
  EmptyScreenTypes.FOLLOWER_EMPTY,
  "You're the first to arrive!",
  emptyCrowdPicture,
  'Send invites',
  shareInviteLink,
  'Invite some friends and start planning something fun together.',
);

/**
 * The same object as the setting before a sync, so it carries that type and has no handler either.
 */
export const EMPTY_SETTING_DEFAULT = EMPTY_SETTING_FOLLOWING_NO_SYNC;

const SETTINGS = [
  EMPTY_SETTING_FOLLOWING_NO_SYNC,
  EMPTY_SETTING_FOLLOWING_WITH_FOLLOWERS,
  EMPTY_SETTING_FOLLOWING_NO_FOLLOWERS,
  EMPTY_SETTING_FOLLOWER_EMPTY,
];

/**
 * Returns the shared constant, not a copy: changing the result would change it for later callers.
 * The fallback applies to a type missing from `SETTINGS`, so a new setting has to be added there
 * too.
 */
export const getEmptyScreenSettings = (type: EmptyScreenType) =>
  SETTINGS.find(setting => setting.type === type) ?? EMPTY_SETTING_DEFAULT;

/**
 * Must stay a function declaration. The constants above call it while the module loads, and an
 * arrow function in a `const` down here wouldn't be initialised yet.
 */
function createEmptySetting(
  type: EmptyScreenType,
  screenMessage: string,
  imageSource: ImageSourcePropType,
  buttonText: string,
  buttonHandler?: () => void,
  screenMessage2?: string,
): EmptyScreenSetting {
  return { type, screenMessage, imageSource, buttonText, buttonHandler, screenMessage2 };
}
