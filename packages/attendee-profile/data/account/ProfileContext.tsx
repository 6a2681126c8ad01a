import { CancelledError, type QueryClient, skipToken, useQuery, useQueryClient } from '@tanstack/react-query';
import { useStableCallback, whileSameAccount } from 'attendee-common';
import { createContext, type ReactNode, useContext } from 'react';
import { SignInMethods, userLookupApi } from './accountApi';

interface ProfileContextValue {
  /** False too while nothing is known. */
  hasPassword: boolean;
  /** Whether the user was looked up since they signed in. */
  isPasswordKnown: boolean;
  setHasPassword(hasPassword: boolean): void;
  /** Looks up anew whether the account has a password. After a failure the last answer stands. */
  checkSoftAccount(email: string): Promise<void>;
  /** Returns the last answer, or waits for the first. Rejects when the look-up fails. */
  findHasPassword(email: string): Promise<boolean>;
  /** The picture that the user has just chosen, until the server's takes its place. Empty while theirs is deleted. */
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
  // Also for the other roots, and for a screen that is opened again before the picture has been uploaded.
  const { data: localAvatar = null } = useQuery<string | null>({
    queryKey: LOCAL_AVATAR_QUERY_KEY,
    queryFn: skipToken,
  });

  async function setHasPassword(isSet: boolean) {
    // A look-up that began before would bring the old state back.
    await client.cancelQueries({ queryKey: HAS_PASSWORD_QUERY_KEY });
    client.setQueryData(HAS_PASSWORD_QUERY_KEY, isSet);
  }

  // Effects depend on it, and must not run again whenever the context changes.
  const checkSoftAccount = useStableCallback(async (email: string) => {
    // The user may have set a password since an earlier look-up began.
    await client.cancelQueries({ queryKey: HAS_PASSWORD_QUERY_KEY });
    await client.prefetchQuery(lookUp(email));
  });

  return (
    <ProfileContext
      value={{
        hasPassword: hasPassword === true,
        isPasswordKnown: hasPassword !== undefined,
        setHasPassword,
        checkSoftAccount,
        findHasPassword: email => findHasPassword(client, email),
        localAvatar,
        setLocalAvatar: uri => client.setQueryData(LOCAL_AVATAR_QUERY_KEY, uri),
      }}
    >
      {children}
    </ProfileContext>
  );
}

const HAS_PASSWORD_QUERY_KEY = ['hasPassword'];
const LOCAL_AVATAR_QUERY_KEY = ['localAvatar'];

async function findHasPassword(client: QueryClient, email: string): Promise<boolean> {
  try {
    return await whileSameAccount(client.fetchQuery({ ...lookUp(email), staleTime: Infinity }));
  } catch (error) {
    // A newer look-up has taken its place.
    if (error instanceof CancelledError) return findHasPassword(client, email);
    throw error;
  }
}

const lookUp = (email: string) => ({
  queryKey: HAS_PASSWORD_QUERY_KEY,
  queryFn: () => lookUpPassword(email),
  // A retry would call the query's function, which a render may have replaced by `skipToken`.
  retry: false,
});

async function lookUpPassword(email: string): Promise<boolean> {
  const account = await userLookupApi({ email });
  return account?.sign_in_methods.includes(SignInMethods.Password) ?? false;
}
