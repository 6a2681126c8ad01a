import { Logger, platformApi } from 'attendee-common';

interface TagsChange {
  action: 'save' | 'unsave';
  /** Category ids, without the prefix that tags have elsewhere. */
  tags: string[];
}

export async function updateUserInterests({ action, tags }: TagsChange): Promise<void> {
  try {
    await platformApi.post(`destination/users/me/tags/${action}/`, { tags });
  } catch (error) {
    Logger.log('Error updating user interests: ', error);
    throw error;
  }
}
