import { useMutation, useQueryClient } from '@tanstack/react-query';
import { asRecord, asText, confirmWrite, Logger, platformApi, whileSameAccount } from 'attendee-common';
import { USER_BASIC_INFO_QUERY_KEY, type UserBasicInfo } from '../userProfile/useUserBasicInfo';
import { useProfileContext } from './ProfileContext';

interface UserChanges {
  firstName?: string;
  lastName?: string;
  /** The empty text deletes the picture. */
  imageId?: string;
}

/** Saves what is given, and resolves once the user's record has been fetched again. */
export function useUpdateUserData() {
  const client = useQueryClient();
  const { localAvatar, setLocalAvatar } = useProfileContext();
  const { mutateAsync } = useMutation({
    mutationFn: (changes: UserChanges) => whileSameAccount(updateUserInfo(changes)),
    // The platform gets one change after the other, so that the last one counts.
    scope: { id: 'user data' },
    onSuccess: (response, { imageId, ...parts }) => {
      // Fetching the record again can fail.
      const name = asText(asRecord(response)?.name);
      const saved = {
        ...parts,
        ...(name && { name }),
        ...(imageId !== undefined && { avatarUrl: localAvatar || undefined }),
      };
      client.setQueryData<UserBasicInfo>(USER_BASIC_INFO_QUERY_KEY, user => user && { ...user, ...saved });
    },
    onSettled: async (_result, _error, { imageId }) => {
      await client.invalidateQueries({ queryKey: USER_BASIC_INFO_QUERY_KEY });
      // A new name leaves the preview of a picture that is still being uploaded.
      if (imageId !== undefined) setLocalAvatar(null);
    },
  });

  async function updateUserData(changes: UserChanges) {
    const known = () => client.getQueryData<UserBasicInfo>(USER_BASIC_INFO_QUERY_KEY);
    const before = known();
    await confirmWrite(
      () => mutateAsync(changes),
      // The record has been fetched again by now.
      async () => isSaved(changes, before, known()),
    );
  }
  return { updateUserData };
}

function isSaved(changes: UserChanges, before: UserBasicInfo | undefined, user: UserBasicInfo | undefined) {
  if (!user) return false;
  const { firstName = user.firstName, lastName = user.lastName, imageId } = changes;
  // A new picture has an address of its own.
  const hasPicture = imageId
    ? user.avatarUrl !== before?.avatarUrl
    : imageId === undefined || !user.avatarUrl;
  return hasPicture && firstName === user.firstName && lastName === user.lastName;
}

async function updateUserInfo({ firstName, lastName, imageId }: UserChanges) {
  const changes = Object.entries({ first_name: firstName, last_name: lastName, image_id: imageId });
  try {
    return await platformApi.post(
      'users/me/',
      Object.fromEntries(changes.filter(([, value]) => value !== undefined)),
    );
  } catch (error) {
    Logger.log('Error updating user info: ', error);
    throw error;
  }
}
