import { onSessionChange, useLatest, useStableCallback } from 'attendee-common';
import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { SignInMethods, userLookupApi } from './accountApi';

interface ProfileContextValue {
  /** False too while nothing is known. */
  hasPassword: boolean;
  /** Whether the user was looked up since they signed in. */
  isPasswordKnown: boolean;
  setHasPassword(hasPassword: boolean): void;
  /** Looks up whether the account has a password. After a failure the last answer stands. */
  checkSoftAccount(email: string): Promise<void>;
  /** The picture that the user has just chosen, until the server's takes its place. */
  localAvatar: string | null;
  setLocalAvatar(uri: string | null): void;
}

export const ProfileContext = createContext<ProfileContextValue | null>(null);

export function useProfileContext(): ProfileContextValue {
  const value = useContext(ProfileContext);
  if (!value) throw new Error('useProfileContext must be used within a ProfileContextProvider');
  return value;
}

export function ProfileContextProvider({ children }: { children: ReactNode }) {
  const [hasPassword, setHasPassword] = useState<boolean | null>(null);
  const [localAvatar, setLocalAvatar] = useState<string | null>(null);
  const { start, drop } = useLatest();

  // Effects depend on it, and must not run again whenever the context changes.
  const checkSoftAccount = useStableCallback(async (email: string) => {
    const lookup = start();
    const found = await lookUpPassword(email);
    if (found !== undefined && lookup.isLatest()) setHasPassword(found);
  });

  const forgetUser = useStableCallback(() => {
    drop();
    setHasPassword(null);
    setLocalAvatar(null);
  });
  useEffect(() => onSessionChange(forgetUser), [forgetUser]);

  return (
    <ProfileContext
      value={{
        hasPassword: hasPassword === true,
        isPasswordKnown: hasPassword !== null,
        setHasPassword,
        checkSoftAccount,
        localAvatar,
        setLocalAvatar,
      }}
    >
      {children}
    </ProfileContext>
  );
}

/** Undefined if the look-up fails; the API has logged it then. */
async function lookUpPassword(email: string): Promise<boolean | undefined> {
  try {
    const account = await userLookupApi({ email });
    return account?.sign_in_methods.includes(SignInMethods.Password) ?? false;
  } catch {
    return undefined;
  }
}
