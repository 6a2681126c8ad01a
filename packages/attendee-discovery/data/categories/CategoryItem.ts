/**
 * The form in which categories and subcategories are passed around, told apart by `type`; both
 * checks accept a missing item and answer false for it.
 */
export interface CategoryItem {
  type: 'category' | 'subcategory';
  /** The identity. Names repeat across categories. */
  tag: string;
  displayName: string;
  /** Subcategories only. */
  parentCategoryTag?: string;
  parentCategoryName?: string;
}

export interface CategoryLists {
  categories: CategoryItem[];
  subcategories: CategoryItem[];
}

export const isCategory = (item?: CategoryItem | null) => item?.type === 'category';
export const isSubCategory = (item?: CategoryItem | null) => item?.type === 'subcategory';
