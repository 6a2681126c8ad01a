/*
 * Shows the category section: a header with an optional reset, the category rows and a "Show all"
 * toggle. One hook prepares the lists and keeps the toggle's state; its result feeds a second
 * hook, which keeps the expanded rows and builds the tap handlers. The chosen categories and
 * subcategories belong to the parent and are changed through the setters in the props.
 */
import { useT } from 'attendee-common';
import { View } from 'react-native';
import type { CategoryItem as Category } from '../../../data/categories/CategoryItem';
import { categoryIdOf } from '../../../data/categories/categoryTags';
import { SectionHeader } from '../../controls/SectionHeader';
import { ShowAllToggle } from '../../controls/ShowAllToggle';
import { CategoryItem } from './CategoryItem';
import { useDynamicCategories } from './useDynamicCategories';
import { type CategorySelection, useDynamicCategorySelection } from './useDynamicCategorySelection';

interface Props extends CategorySelection {
  categories: readonly Category[];
  subcategories: readonly Category[];
}

/**
 * The list is cut at this length until the user asks for all of it.
 */
const VISIBLE_CATEGORIES = 8;
/** A location with so few categories is offered the rest of the catalogue. */
const FEW_CATEGORIES = 4;

export function DynamicCategoriesFiltersView({ categories, subcategories, ...selection }: Props) {
  const t = useT();
  const lists = useDynamicCategories(categories, subcategories);
  const { categoriesToUse, subcategoriesByParent, showAllCategories, setShowAllCategories } = lists;
  // Takes the lists from the hook above, so that the handlers work on the same categories and
  // groups that are drawn.
  const { expandedCategories, ...handlers } = useDynamicCategorySelection(lists, selection);
  const { selectedCategories, selectedSubcategories } = selection;

  // Without a selection no reset handler is passed to the header.
  const hasSelections = selectedCategories.length > 0 || selectedSubcategories.length > 0;
  // Expanding does two things: it lifts the limit here, and categoriesToUse itself grows by the
  // rest of the catalogue.
  const shown = showAllCategories ? categoriesToUse : categoriesToUse.slice(0, VISIBLE_CATEGORIES);
  // Nine usable categories get the toggle because one is hidden, and three get it because the
  // catalogue can add more. Six get none, and neither does an empty location. The second test
  // counts the categories as passed in, "Other" included, so expanding does not change its answer
  // and "Show less" stays available.
  const hasShowAll =
    categoriesToUse.length > VISIBLE_CATEGORIES ||
    (categories.length > 0 && categories.length <= FEW_CATEGORIES);

  return (
    <View>
      <SectionHeader
        title={t('Category', { _context: 'Category filter title' })}
        onReset={hasSelections ? handlers.handleResetSelection : undefined}
      />
      {shown.map(category => (
        <CategoryItem
          key={category.tag}
          category={category}
          subcategories={subcategoriesByParent.get(category.tag)}
          isExpanded={expandedCategories.includes(category.tag)}
          isCategorySelected={selectedCategories.includes(categoryIdOf(category.tag))}
          selectedSubcategories={selectedSubcategories}
          onToggleExpanded={handlers.handleCategoryToggle}
          onCategorySelection={handlers.handleCategorySelection}
          onSubcategorySelection={handlers.handleSubcategorySelection}
        />
      ))}
      {hasShowAll && (
        <ShowAllToggle
          title={
            showAllCategories
              ? t('Show less', { _context: 'Show less filters' })
              : t('Show all', { _context: 'Show all filters' })
          }
          isExpanded={showAllCategories}
          onPress={() => setShowAllCategories(!showAllCategories)}
        />
      )}
    </View>
  );
}
