/*
 * Builds the handlers that keep categories, their subcategories and the expanded rows consistent
 * with each other. The selections live with the caller and are replaced through its setters, while
 * the expanded rows are local state. Handlers receive tags, but chosen categories are stored as
 * ids, so categoryIdOf converts them on the way.
 */
import { t } from 'attendee-common';
import { useState } from 'react';
import { categoryIdOf, convertCategoriesToTags } from '../../../data/categories/categoryTags';
import { HEAP_EVENTS } from '../../../telemetry/heapEvents';
import { checkboxSelectionPayload } from '../../analytics/checkboxSelectionPayload';
import { trackCheckboxTap, trackFilterEvent } from '../../analytics/filterEvents';
import { toggled } from '../../controls/toggled';
import type { useDynamicCategories } from './useDynamicCategories';

export interface CategorySelection {
  /** Category ids. */
  selectedCategories: readonly string[];
  /** Subcategory tags. */
  selectedSubcategories: readonly string[];
  /**
   * Receives the whole new list, not a change to it.
   */
  setSelectedCategories: (ids: readonly string[]) => void;
  setSelectedSubcategories: (tags: readonly string[]) => void;
  isActiveSearch: boolean;
}

export function useDynamicCategorySelection(
  { categoriesToUse, subcategories, subcategoriesByParent }: ReturnType<typeof useDynamicCategories>,
  {
    selectedCategories,
    selectedSubcategories,
    setSelectedCategories,
    setSelectedSubcategories,
    isActiveSearch,
  }: CategorySelection,
) {
  // Holds category tags, unlike selectedCategories, which holds ids.
  const [expandedCategories, setExpanded] = useState<readonly string[]>([]);

  function handleCategoryToggle(tag: string) {
    setExpanded(tags => toggled(tags, tag));
  }

  function handleCategorySelection(tag: string) {
    const id = categoryIdOf(tag);
    const group = subcategoriesByParent.get(tag)?.map(item => item.tag) ?? [];
    // Taking the tag out first keeps it from being listed twice when the row is already open.
    const othersExpanded = expandedCategories.filter(each => each !== tag);
    // Deselecting a category also drops its subcategories and closes its row. Left behind, they
    // would still be written as search tags by applyDraft. Subcategories of other categories stay.
    if (selectedCategories.includes(id)) {
      setSelectedSubcategories(selectedSubcategories.filter(each => !group.includes(each)));
      setExpanded(othersExpanded);
    } else if (group.length > 0) {
      // Choosing a category opens it to offer its subcategories but selects none of them.
      setExpanded([...othersExpanded, tag]);
    }
    const ids = toggled(selectedCategories, id);
    setSelectedCategories(ids);
    // Looks the tag up among the categories in use; one that is not there, such as a choice from
    // the catalogue after "Show less", is reported with an empty name.
    const nameOf = (each: string) => categoriesToUse.find(item => item.tag === each)?.displayName ?? '';
    trackCheckboxTap(checkboxSelectionPayload(t('Category'), convertCategoriesToTags(ids), nameOf));
  }

  function handleSubcategorySelection(tag: string) {
    const tags = toggled(selectedSubcategories, tag);
    setSelectedSubcategories(tags);
    const parentTag = subcategories.find(item => item.tag === tag)?.parentCategoryTag;
    // Adding a subcategory also selects its category, which its row needs for the indeterminate
    // mark. Removing one leaves the category selected, so clearing the last subcategory widens the
    // search to the whole category. An unknown subcategory has no parent tag and changes nothing
    // else.
    if (parentTag && tags.includes(tag) && !selectedCategories.includes(categoryIdOf(parentTag))) {
      setSelectedCategories([...selectedCategories, categoryIdOf(parentTag)]);
    }
    // Unlike categories, subcategories are reported without their names.
    trackCheckboxTap('');
  }

  function handleResetSelection() {
    setSelectedCategories([]);
    setSelectedSubcategories([]);
    // Closes all rows as well, so the section returns to its initial look apart from "Show all".
    setExpanded([]);
    trackFilterEvent(HEAP_EVENTS.RESET_CATEGORY_FILTERS, isActiveSearch);
  }

  return {
    expandedCategories,
    handleCategoryToggle,
    handleCategorySelection,
    handleSubcategorySelection,
    handleResetSelection,
  };
}
