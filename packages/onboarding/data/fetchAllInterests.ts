/*
 * Reads the category catalogue page by page and returns it as one list without duplicates. Each
 * page is checked for its outer shape as it arrives, and the single categories are read only after
 * all pages are there. A failure is logged and passed on, so the caller has to handle it.
 */
import {
  Authentication,
  asList,
  asRecord,
  asText,
  asTextOrDigits,
  fetchJson,
  fetchPages,
  getRegionalWebHost,
  Logger,
  type Page,
  readEach,
  required,
  uniqueById,
  withQuery,
} from 'attendee-common';
import type { Interest } from './Interest';

/** The whole catalogue, in the language of the app's texts. */
export async function fetchAllInterests(): Promise<Interest[]> {
  try {
    const { pages } = await fetchPages(fetchCataloguePage);
    // All pages together: the last one can hold a single category, which may be damaged.
    const categories = pages.flatMap(page => page.categories);
    return uniqueById(readEach(categories, 'categories', readInterest));
  } catch (error) {
    Logger.log('Error fetching interests:', error);
    throw error;
  }
}

interface CataloguePage extends Page {
  categories: unknown[];
}

async function fetchCataloguePage(continuation: string | undefined): Promise<CataloguePage> {
  // Asked for again on each page, so a long read doesn't depend on the token it began with.
  const token = await Authentication.getAuthenticationToken();
  return readPage(await fetchJson(await getLocalizedCategoriesUrl(continuation), { token }));
}

const getLocalizedCategoriesUrl = async (continuation: string | undefined) =>
  withQuery(`${await getRegionalWebHost()}/api/v3/categories/`, { page_size: 50, continuation });

/**
 * A missing list or missing pagination throws. Otherwise a broken answer would pass for an empty
 * catalogue or for the last page.
 */
function readPage(response: unknown): CataloguePage {
  const page = asRecord<CataloguePage>(response);
  const pagination = required(asRecord<Page['pagination']>(page?.pagination), 'pagination');
  return {
    categories: required(
      asList(page?.categories, category => category),
      'categories',
    ),
    pagination: { continuation: asText(pagination.continuation) },
  };
}

/**
 * Throws without an id or a name. A missing localized name falls back to the plain one.
 */
function readInterest(value: unknown): Interest {
  const record = asRecord<Interest>(value);
  const name = required(asText(record?.name), 'name');
  return {
    id: required(asTextOrDigits(record?.id) || undefined, 'id'),
    name,
    name_localized: asText(record?.name_localized) || name,
  };
}
