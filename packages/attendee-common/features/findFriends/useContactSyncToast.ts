import { icons } from 'pellucine';
import { useCallback } from 'react';
import { useStableCallback } from '../../navigation/useStableCallback';
import { useViewFocusEffect } from '../../navigation/useViewFocusEffect';
import { storage } from '../../storage/storage';
import { useT } from '../../translations/useT';
import { useToastNotification } from './useToastNotification';

/** Written by the contact sync whenever it has finished. */
const HAS_SYNCED_ONCE = 'HasSyncedOnce';
const HAS_SHOWN_SYNC_TOAST = 'HasShownSyncToast';

/** Says thanks for the first contact sync, once, on the first of the calling screens that comes into view after it. */
export function useContactSyncToast() {
  const t = useT();
  const { showToast } = useToastNotification();

  const thank = useStableCallback(() =>
    showToast({
      message: t("You're all set. As you find and follow friends, we'll let you know what they're up to."),
      duration: 4000,
      icon: icons.custom.PersonCouple,
      showIcon: true,
    }),
  );

  // A new function would count as coming into view again.
  const thankOnce = useCallback(() => {
    let isInView = true;
    isToastDue()
      .then(async isDue => {
        if (!isDue || !isInView) return;
        await storage.set(HAS_SHOWN_SYNC_TOAST, 'true');
        thank();
      })
      .catch(() => {});
    return () => {
      isInView = false;
    };
  }, [thank]);
  useViewFocusEffect(thankOnce);
}

const isToastDue = async () =>
  (await storage.get(HAS_SYNCED_ONCE)) === 'true' && (await storage.get(HAS_SHOWN_SYNC_TOAST)) !== 'true';
