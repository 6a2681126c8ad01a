import { Logger, onUserReturn, storage, useStableCallback } from 'attendee-common';
import { createContext, type ReactNode, use, useEffect, useRef, useState } from 'react';
import { hasDeniedNotifications } from './hasDeniedNotifications';
import { reaskNotificationPermission } from './reaskNotificationPermission';

interface ReaskNotificationPermission {
  showReaskAsSheet: boolean;
  showReaskAsBanner: boolean;
  handleCloseReaskSheet: () => Promise<void>;
  /** Asks the user, or opens the system's settings. Resolves when they have answered, and never rejects. */
  reaskPermission: () => Promise<void>;
}

const SHEET_CLOSED_KEY = 'reasked_notification_permission_in_sheet';

/** Offers to turn notifications on: as a sheet until the user has closed it once, and as a banner from then on. */
export function ReaskNotificationPermissionProvider({ children }: { children: ReactNode }) {
  const [isDenied, setIsDenied] = useState(false);
  /** Undefined until it has been read. */
  const [wasSheetClosed, setWasSheetClosed] = useState<boolean>();
  const asking = useRef<Promise<void>>(undefined);

  const checkPermission = useStableCallback(() =>
    logFailure(async () => setIsDenied(await hasDeniedNotifications())),
  );

  useEffect(() => {
    checkPermission();
    logFailure(async () => setWasSheetClosed((await storage.get(SHEET_CLOSED_KEY)) === 'true'));
    // The user may come back from the system's settings.
    return onUserReturn(checkPermission);
  }, [checkPermission]);

  async function askAndCheck() {
    await logFailure(reaskNotificationPermission);
    await checkPermission();
    asking.current = undefined;
  }

  /** A second press waits for the answer to the first. */
  function reaskPermission() {
    const answer = asking.current ?? askAndCheck();
    asking.current = answer;
    return answer;
  }

  async function handleCloseReaskSheet() {
    setWasSheetClosed(true);
    await logFailure(() => storage.set(SHEET_CLOSED_KEY, 'true'));
    await checkPermission();
  }

  return (
    <ReaskNotificationPermissionContext
      value={{
        showReaskAsSheet: isDenied && wasSheetClosed === false,
        showReaskAsBanner: isDenied && wasSheetClosed === true,
        handleCloseReaskSheet,
        reaskPermission,
      }}
    >
      {children}
    </ReaskNotificationPermissionContext>
  );
}

export function useReaskNotificationPermissionContext(): ReaskNotificationPermission {
  const context = use(ReaskNotificationPermissionContext);
  if (!context) {
    throw new Error(
      'useReaskNotificationPermissionContext must be used within a ReaskNotificationPermissionProvider',
    );
  }
  return context;
}

const ReaskNotificationPermissionContext = createContext<ReaskNotificationPermission | null>(null);

async function logFailure(action: () => Promise<void>) {
  try {
    await action();
  } catch (error) {
    Logger.log('Notifications', 'Asking for the permission again failed', error);
  }
}
