/**
 * Holds the fixed list of categories, from which items, translations and the parents of
 * subcategories are derived. Ids are bare numbers as text; tags put a prefix before them. The ids
 * 101 to 120 also take part in arithmetic: a subcategory's parent is 100 plus its thousands, so
 * 10002 belongs to 110.
 */
export interface CatalogueEntry {
  id: string;
  /**
   * Shown as it is where no translation is found.
   */
  name: string;
  /** The source text of the translated name, where it differs from `name`. */
  source?: string;
}

/**
 * Generated lists leave this category out, sorting puts it last, and a subcategory whose id leads
 * to no catalogue entry is filed under it.
 */
export const OTHER_CATEGORY_ID = '199';

/** Links and the search service carry these ids, so they must not change. */
export const CATEGORY_CATALOGUE: readonly CatalogueEntry[] = [
  { id: '101', name: 'Business' },
  { id: '102', name: 'Science & Tech', source: 'Science & tech' },
  { id: '103', name: 'Music' },
  { id: '104', name: 'Film & Media', source: 'Film & media' },
  { id: '105', name: 'Arts', source: 'Performing & visual arts' },
  { id: '106', name: 'Fashion' },
  { id: '107', name: 'Health' },
  { id: '108', name: 'Sports & Fitness', source: 'Sports & fitness' },
  { id: '109', name: 'Travel & Outdoor', source: 'Travel & outdoor' },
  { id: '110', name: 'Food & Drink', source: 'Food & drink' },
  { id: '111', name: 'Charity & Causes', source: 'Charity & causes' },
  { id: '112', name: 'Government' },
  { id: '113', name: 'Community' },
  { id: '114', name: 'Spirituality' },
  { id: '115', name: 'Family & Education', source: 'Family & education' },
  { id: '116', name: 'Holiday' },
  { id: '117', name: 'Home & Lifestyle', source: 'Home & lifestyle' },
  { id: '118', name: 'Auto, Boat & Air', source: 'Auto, boat & air' },
  { id: '119', name: 'Hobbies' },
  { id: '120', name: 'School Activities', source: 'School activities' },
  { id: '199', name: 'Other' },
];
