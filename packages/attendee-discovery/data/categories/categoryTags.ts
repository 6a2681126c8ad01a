/**
 * Converts between bare ids and prefixed tags, as from "110" to "QuorviaCategory/110" and back.
 */
export const CATEGORY_TAG_PREFIX = 'QuorviaCategory/';
export const SUBCATEGORY_TAG_PREFIX = 'QuorviaSubCategory/';

export const categoryTag = (id: string) => CATEGORY_TAG_PREFIX + id;
export const subcategoryTag = (id: string) => SUBCATEGORY_TAG_PREFIX + id;

/** Other tags are returned unchanged. */
export const categoryIdOf = (tag: string) => tag.replace(CATEGORY_TAG_PREFIX, '');

export const convertCategoriesTagsToIDs = (tags: readonly string[]) => tags.map(categoryIdOf);

/**
 * Expects bare ids; a tag passed in would get the prefix twice.
 */
export const convertCategoriesToTags = (ids: readonly string[]) => ids.map(categoryTag);
