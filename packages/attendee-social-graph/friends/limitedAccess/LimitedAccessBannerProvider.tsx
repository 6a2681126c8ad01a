/*
 * Shares one decision about the limited access banner with the screens below it, and finishes what
 * the banner began. The decision combines what is read once on mount (the feature flag, an earlier
 * closing, the consent to sync) with the permission, checked on each focus and return, and the
 * number of suggestions. When a check finds full access, a mark left by the banner leads to one
 * background upload.
 */
import {
  fireAndForget,
  getFeatureFlag,
  Logger,
  onUserReturn,
  useMixedFocusEffect,
  useStableCallback,
} from 'attendee-common';
import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { backgroundContactsSync } from '../../contactSync/backgroundContactsSync';
import { DeviceContacts } from '../../contactSync/DeviceContacts';
import { ContextKey, StorageContext } from '../../contactSync/StorageContext';
import { SyncSession } from '../../contactSync/SyncSession';
import { hasAgreedToSync } from '../../contactSync/syncConsent';
import { getLoggableMessage } from '../../data/client/errorMessages';
import { useSuggestionsData } from '../../data/relationships/useSuggestionsData';
import { SOCIAL_GRAPH_FEATURE_LIMITED_CONTACT_ACCESS_FF } from '../../permissions/onboardingKeys';

interface BannerState {
  isVisible: boolean;
  /** Whether it has been decided. */
  isKnown: boolean;
  onClose: () => void;
}

const BannerContext = createContext<BannerState | null>(null);

/** With more suggestions than these, the shared contacts are enough. */
const MAX_SUGGESTIONS = 5;

/** Decides when to ask for more contacts, and uploads them once the user has granted full access. */
export function LimitedAccessBannerProvider({ children }: { children: ReactNode }) {
  const { suggestions, isLoadingSuggestions } = useSuggestionsData();
  // Undefined until the flag and the storage have been read.
  const [isOffered, setIsOffered] = useState<boolean>();
  // Undefined until the first check of the permission has ended.
  const [isLimited, setIsLimited] = useState<boolean>();

  useEffect(() => {
    fireAndForget('Error reading whether the limited access banner is hidden', async () =>
      setIsOffered(await mayShowBanner()),
    );
  }, []);

  const checkAccess = () =>
    fireAndForget('Error checking the contacts permission', async () => {
      const status = await DeviceContacts.checkPermissionStatus();
      setIsLimited(status === 'limited');
      // With access still limited the mark is left alone, so it can count on a later return.
      if (status === 'granted') await uploadIfAwaited();
    });

  useMixedFocusEffect(
    useStableCallback(() => {
      checkAccess();
      // Coming back from the system's settings changes no container's focus.
      return onUserReturn(checkAccess);
    }),
  );

  // The stored value keeps the banner away on later mounts; the state hides it at once, without
  // waiting for the storage.
  function onClose() {
    fireAndForget('Error hiding the limited access banner', () =>
      StorageContext.put(ContextKey.LimitedAccessBannerHidden, 'true'),
    );
    setIsOffered(false);
  }

  // Everything but the number of suggestions, which means nothing until they have loaded.
  const isWanted = isOffered === true && isLimited === true && !isLoadingSuggestions;
  // One "no" settles the matter without the other answers: if `isOffered` is false, `isKnown` is
  // true while the permission is still being read. If both are true, it waits for the suggestions:
  // 5 show the banner, 6 don't, and both make it known.
  const banner = {
    isVisible: isWanted && suggestions.length <= MAX_SUGGESTIONS,
    isKnown: isWanted || isOffered === false || isLimited === false,
    onClose,
  };
  return <BannerContext value={banner}>{children}</BannerContext>;
}

/**
 * Throws outside the provider, where the default null would otherwise look like a banner that is
 * never decided.
 */
export function useLimitedAccessBannerContext() {
  const banner = use(BannerContext);
  if (!banner) {
    throw new Error('useLimitedAccessBannerContext must be used within a LimitedAccessBannerContextProvider');
  }
  return banner;
}

async function mayShowBanner() {
  const [isEnabled, wasClosed] = await Promise.all([
    getFeatureFlag(SOCIAL_GRAPH_FEATURE_LIMITED_CONTACT_ACCESS_FF),
    StorageContext.get(ContextKey.LimitedAccessBannerHidden),
  ]);
  // The consent is looked up only if the flag is on and the banner hasn't been closed before.
  return isEnabled && wasClosed !== 'true' && hasAgreedToSync();
}

/**
 * Kept by the module rather than a component, so that it holds for all callers of
 * `uploadIfAwaited`.
 */
let isReadingMark = false;

async function uploadIfAwaited() {
  // The stack's focus, the host's and the app's return can come together, and must upload only once.
  if (isReadingMark) return;
  // Set before the first await, or a second call could slip in while the mark is being read.
  isReadingMark = true;
  // One session spans the mark, the consent and the upload, so that they belong to the same user.
  const session = new SyncSession();
  try {
    if ((await session.readOwn(ContextKey.WaitingForFullContactsAccess)) !== 'true') return;
    // Removed before the upload, so that one tap on the banner leads to one upload at most, even
    // if that fails.
    await StorageContext.remove(ContextKey.WaitingForFullContactsAccess);
    if (!(await session.guard(hasAgreedToSync()))) return;
  } finally {
    // Can be released before the upload ends: the mark is gone by then, and a further call returns
    // early. The `finally` also covers the early returns and a failed read.
    isReadingMark = false;
  }
  await backgroundContactsSync(session).catch(error =>
    Logger.log('Error syncing contacts:', getLoggableMessage(error)),
  );
}
