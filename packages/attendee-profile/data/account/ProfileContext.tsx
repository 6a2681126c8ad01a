import { skipToken, useQuery, useQueryClient } from '@tanstack/react-query';
import { onSessionChange, useStableCallback } from 'attendee-common';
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
  const client = useQueryClient();
  // In the cache, because the host can open the form for a first password in a root of its own.
  const { data: hasPassword } = useQuery<boolean>({ queryKey: HAS_PASSWORD_QUERY_KEY, queryFn: skipToken });
  const [localAvatar, setLocalAvatar] = useState<string | null>(null);
  useEffect(() => onSessionChange(() => setLocalAvatar(null)), []);

  async function setHasPassword(isSet: boolean) {
    // A look-up that began before would bring the old state back.
    await client.cancelQueries({ queryKey: HAS_PASSWORD_QUERY_KEY });
    client.setQueryData(HAS_PASSWORD_QUERY_KEY, isSet);
  }

  // Effects depend on it, and must not run again whenever the context changes.
  const checkSoftAccount = useStableCallback(async (email: string) => {
    // The user may have set a password since an earlier look-up began.
    await client.cancelQueries({ queryKey: HAS_PASSWORD_QUERY_KEY });
    await client.prefetchQuery({
      queryKey: HAS_PASSWORD_QUERY_KEY,
      queryFn: () => lookUpPassword(email),
      // By then a render may have put `skipToken` in the function's place.
      retry: false,
    });
  });

  return (
    <ProfileContext
      value={{
        hasPassword: hasPassword === true,
        isPasswordKnown: hasPassword !== undefined,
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

const HAS_PASSWORD_QUERY_KEY = ['hasPassword'];

async function lookUpPassword(email: string): Promise<boolean> {
  const account = await userLookupApi({ email });
  return account?.sign_in_methods.includes(SignInMethods.Password) ?? false;
}
