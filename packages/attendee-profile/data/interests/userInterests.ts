import { asRecord, asText, fetchPages, Logger, platformApi, readEach, required } from 'attendee-common';

/** The family of tags that stand for a subcategory. */
export const SUBCATEGORY_PREFIX = 'QuorviaSubCategory';

/** One interest of the user. Others than this feature save tags without a prefix. */
interface UserTag {
  tag: string;
  display_name: string;
  prefix: string;
}

export interface UserTags {
  tags: UserTag[];
}

export interface UserInterest {
  id: string;
  name: string;
}

export async function fetchUserInterests(continuation?: string): Promise<UserTags> {
  try {
    const { pages } = await fetchPages(next => fetchPage(next ?? continuation));
    // Read as one list: a last page with a single tag that can't be read must not cost the others.
    const tags = pages.flatMap(page => page.tags);
    return { tags: readEach(tags, 'tags', readTag) };
  } catch (error) {
    Logger.log('Error fetching interests: ', error);
    throw error;
  }
}

export async function updateUserInterestsApi({
  action,
  tags,
}: {
  action: 'save' | 'unsave';
  tags: string[];
}) {
  try {
    return await platformApi.post(`destination/users/me/tags/${action}/`, { tags });
  } catch (error) {
    Logger.log('Error updating user interests: ', error);
    throw error;
  }
}

export const toUserInterests = ({ tags }: UserTags): UserInterest[] =>
  tags.map(({ tag, display_name }) => ({ id: tag.slice(tag.lastIndexOf('/') + 1), name: display_name }));

async function fetchPage(continuation: string | undefined) {
  const response = asRecord(
    await platformApi.get('destination/users/me/tags/', { page_size: '100', continuation }),
  );
  const pagination = required(asRecord(response?.pagination), 'pagination');
  return {
    tags: response?.tags ?? [],
    pagination: { continuation: asText(pagination.continuation) },
  };
}

function readTag(value: unknown): UserTag {
  const record = asRecord<UserTag>(value);
  return {
    tag: required(asText(record?.tag), 'tag'),
    display_name: asText(record?.display_name) ?? '',
    prefix: asText(record?.prefix) ?? '',
  };
}
