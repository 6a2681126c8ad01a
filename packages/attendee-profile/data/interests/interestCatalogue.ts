/*
 * Loads the public list of subcategories, checks its entries and regroups them under their
 * categories. The fetch and the grouping are separate steps: `fetchLocalizedInterests` returns the
 * flat list, and `transformInterests` takes that list without further requests. Failures of the
 * address lookup, the request or the reading are logged and thrown on to the caller.
 */
import {
  asRecord,
  asText,
  asTextOrDigits,
  getRegionalWebHost,
  Logger,
  RequestError,
  readEach,
  required,
  sendRead,
} from 'attendee-common';

interface CatalogueEntry {
  id: string;
  name_localized: string;
}

interface SubcategoryCatalogue {
  subcategories: (CatalogueEntry & { parent_category: CatalogueEntry })[];
}

interface InterestCategory {
  id: string;
  name: string;
  subcategories: { id: string; name: string }[];
}

/** The public catalogue, in the language of the app's texts. It fits on one page. */
export async function fetchLocalizedInterests(): Promise<SubcategoryCatalogue> {
  try {
    const url = await getLocalizedQuorviaApiUrl();
    const { subcategories } = asRecord(await sendRead(signal => fetchCatalogue(url, signal))) ?? {};
    return { subcategories: readEach(subcategories, 'subcategories', readSubcategory) };
  } catch (error) {
    Logger.log('Error fetching localized interests:', error);
    throw error;
  }
}

async function fetchCatalogue(url: string, signal: AbortSignal): Promise<unknown> {
  const response = await fetch(url, { credentials: 'omit', signal });
  // `fetch` resolves for an error status too, so without this check the body of a 503 would be
  // read as a catalogue.
  if (!response.ok) throw new RequestError(response.status, `Failed to fetch data: ${response.statusText}`);
  return response.json();
}

const getLocalizedQuorviaApiUrl = async () =>
  `${await getRegionalWebHost()}/api/v3/subcategories/?page_size=220`;

/** Groups the subcategories by category, both in the order of the catalogue. */
export function transformInterests({ subcategories }: SubcategoryCatalogue): InterestCategory[] {
  const categories = new Map<string, InterestCategory>();
  for (const { id, name_localized: name, parent_category } of subcategories) {
    const category = categories.get(parent_category.id);
    // Setting a known key keeps its place in the Map, so a category stays where it first appeared
    // but takes the name of its latest subcategory. Subcategories a (103), b (110), c (103) give
    // 103 with a and c, then 110 with b.
    categories.set(parent_category.id, {
      id: parent_category.id,
      name: parent_category.name_localized,
      subcategories: [...(category?.subcategories ?? []), { id, name }],
    });
  }
  return [...categories.values()];
}

const readSubcategory = (value: unknown) => ({
  ...readEntry(value),
  parent_category: readEntry(asRecord(value)?.parent_category),
});

/**
 * Ids may come as numbers and become text, 103 to '103'. An entry without an id or name is
 * refused, and `readEach` then leaves out that subcategory.
 */
function readEntry(value: unknown): CatalogueEntry {
  const record = asRecord<CatalogueEntry>(value);
  return {
    id: required(asTextOrDigits(record?.id), 'id'),
    name_localized: required(asText(record?.name_localized), 'name_localized'),
  };
}
