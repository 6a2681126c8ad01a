/*
 * Keeps the tags that each user has saved and serves the categories and subcategories to choose
 * from. Saving and unsaving both run through change, which checks the tags before it touches the
 * state. The catalogue routes are built separately for each language and hold no user data. Both
 * sides rest on the same categories and subcategories, so a tag that is accepted can also be
 * named.
 */
import { type Routes, type ServiceRequest, signedIn } from '../backend/routes';
import { refusal } from '../backend/ServiceError';
import { takePage } from '../backend/takePage';
import { CATEGORIES, categoryRecords } from '../events/categoryRoutes';
import { eventTemplates } from '../events/eventTemplates';
import { people } from '../people/people';

const SUBCATEGORY = 'QuorviaSubCategory';
const CATEGORY = 'QuorviaCategory';

/** What the users are interested in, and the public catalogue that they choose from. */
export class InterestService {
  /** Tags in the form in which they were saved, by user id. */
  state: Record<string, string[]> = {
    [people.maya.id]: [`${SUBCATEGORY}/3002`, `${SUBCATEGORY}/10003`],
  };
  /** Requests can ask for fewer tags, not for more. */
  maxPageSize = 100;

  readonly platformRoutes: Routes = {
    'GET /destination/users/me/tags': ({ user, data }) => {
      const pageSize = Math.min(Number(data.page_size), this.maxPageSize);
      const { page, pagination } = takePage(this.tagsOf(signedIn(user).id), data.continuation, pageSize);
      return { tags: page.map(tagRecord), pagination };
    },
    'POST /destination/users/me/tags/save': request =>
      this.change(request, (kept, tags) => [...kept, ...tags]),
    'POST /destination/users/me/tags/unsave': request => this.change(request, kept => kept),
  };

  tagsOf(userId: string): string[] {
    return this.state[userId] ?? [];
  }

  /**
   * Both routes first remove the given tags from the saved ones, and saving then appends them.
   * With A and B saved, saving A and C gives B, A, C, while unsaving A and C gives B. Saving a tag
   * again therefore moves it and does not double it.
   */
  private change({ user, data }: ServiceRequest, apply: (kept: string[], tags: string[]) => string[]) {
    const { tags } = data;
    // One unknown tag refuses the whole request, and nothing is changed.
    if (!Array.isArray(tags) || !tags.every(isKnown)) return refusal('There is no such tag.');
    const { id } = signedIn(user);
    const kept = this.tagsOf(id).filter(tag => !tags.includes(tag));
    this.state[id] = apply(kept, tags);
    return { tags: this.state[id] };
  }
}

/** The catalogue of one regional web site. */
export function catalogueRoutes(language: 'en' | 'de'): Routes {
  // Made once when the routes are built, then shared by all requests.
  const categories = categoryRecords(language);
  return {
    'GET /api/v3/categories': ({ user, data }) => {
      signedIn(user);
      const pageSize = Math.min(Number(data.page_size), MAX_CATEGORIES);
      const { page, pagination } = takePage(categories, data.continuation, pageSize);
      return { categories: page, pagination };
    },
    'GET /api/v3/subcategories': ({ data }) => {
      // The parent is looked up among the categories of this language, while the subcategory's own
      // name is the same in all of them.
      const subcategories = SUBCATEGORIES.map(({ id, name, parentId }) => ({
        id,
        name,
        name_localized: name,
        parent_category: categories.find(category => category.id === parentId),
      }));
      const { page, pagination } = takePage(subcategories, data.continuation, Number(data.page_size));
      return { subcategories: page, pagination };
    },
  };
}

/**
 * A larger page_size is cut to this, so the rest has to be fetched with the continuation.
 */
const MAX_CATEGORIES = 10;

/**
 * Several templates can share a subcategory. The map is keyed by id, so each one appears once, at
 * the position of its first template.
 */
const SUBCATEGORIES = [
  ...new Map(
    eventTemplates.map(({ subcategory: { id, name }, category }) => [
      id,
      { id, name, parentId: category.id },
    ]),
  ).values(),
];

/** The app's account saves subcategories by their full tag, its onboarding saves categories by their bare id. */
function isKnown(tag: unknown) {
  // The two forms are not interchangeable: a subcategory's id without its prefix does not match
  // the first test.
  return (
    SUBCATEGORIES.some(({ id }) => tag === `${SUBCATEGORY}/${id}`) || CATEGORIES.some(([id]) => tag === id)
  );
}

function tagRecord(tag: string) {
  // The full tag is tried first; whatever is not a subcategory is treated as a category's bare id.
  const subcategory = SUBCATEGORIES.find(({ id }) => tag === `${SUBCATEGORY}/${id}`);
  if (subcategory) return { tag, display_name: subcategory.name, prefix: SUBCATEGORY };
  return { tag, display_name: CATEGORIES.find(([id]) => id === tag)?.[1], prefix: CATEGORY };
}
