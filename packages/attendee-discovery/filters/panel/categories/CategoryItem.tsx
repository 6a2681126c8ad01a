/*
 * Draws one category as a checkbox row, with a chevron that opens the rows of its subcategories
 * beneath it. It holds no state: expansion and both selections come in as props, and each tap goes
 * back to the parent as a tag. The parent's next render then shows the result.
 */
import { icons, PellucineIcon } from 'pellucine';
import { Pressable, StyleSheet, View } from 'react-native';
import type { CategoryItem as Category } from '../../../data/categories/CategoryItem';
import { convertCategoryTitleToSentenceCase } from '../../../data/categories/convertCategoryTitleToSentenceCase';
import { CheckboxRow } from '../../controls/CheckboxRow';
import { MIN_TOUCH_SIZE } from '../../controls/MIN_TOUCH_SIZE';

interface Props {
  category: Category;
  /**
   * Missing or empty gives the row a blank spacer as large as the chevron button, so its checkbox
   * still lines up with those of the other categories.
   */
  subcategories?: readonly Category[];
  isExpanded: boolean;
  /**
   * Passed separately from the subcategories, so a category can be chosen with none of them.
   */
  isCategorySelected: boolean;
  /**
   * May hold tags from other categories too; the code here looks up only this category's own.
   */
  selectedSubcategories: readonly string[];
  /**
   * Receives the category's tag, not its id. Opening a row this way selects nothing.
   */
  onToggleExpanded: (tag: string) => void;
  onCategorySelection: (tag: string) => void;
  onSubcategorySelection: (tag: string) => void;
}

export function CategoryItem({
  category: { tag, displayName },
  subcategories = [],
  isExpanded,
  isCategorySelected,
  selectedSubcategories,
  onToggleExpanded,
  onCategorySelection,
  onSubcategorySelection,
}: Props) {
  // Chosen alone, the category shows a full check, meaning all of it. Once one of its
  // subcategories is chosen too, the search is narrower and the mark becomes indeterminate, even
  // if every subcategory is chosen. An unselected category is never indeterminate.
  const isIndeterminate =
    isCategorySelected && subcategories.some(item => selectedSubcategories.includes(item.tag));

  return (
    <View>
      <View style={styles.row}>
        {subcategories.length > 0 ? (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={isExpanded ? 'Collapse subcategories' : 'Expand subcategories'}
            testID={`expand-category-${tag}`}
            onPress={() => onToggleExpanded(tag)}
            style={styles.expander}
          >
            <PellucineIcon
              as={isExpanded ? icons.custom.ArrowChevronDown : icons.custom.ArrowChevronRight}
              size="xl"
              aria-hidden
            />
          </Pressable>
        ) : (
          <View style={styles.expander} />
        )}
        <CheckboxRow
          testID={`checkbox-category-${tag}`}
          value={convertCategoryTitleToSentenceCase(displayName)}
          accessibilityLabel={displayName}
          isChecked={isCategorySelected}
          isIndeterminate={isIndeterminate}
          onChange={() => onCategorySelection(tag)}
        />
      </View>
      {isExpanded &&
        subcategories.map(subcategory => (
          <DynamicSubcategoryItem
            key={subcategory.tag}
            subcategory={subcategory}
            isSelected={selectedSubcategories.includes(subcategory.tag)}
            onSelection={onSubcategorySelection}
          />
        ))}
    </View>
  );
}

interface SubcategoryProps {
  subcategory: Category;
  isSelected: boolean;
  onSelection: (tag: string) => void;
}

/**
 * A subcategory has nothing below it, so its row is plainly checked or unchecked. It passes up its
 * own tag, and the selection hook finds the parent category from that.
 */
function DynamicSubcategoryItem({
  subcategory: { tag, displayName },
  isSelected,
  onSelection,
}: SubcategoryProps) {
  return (
    <View style={styles.subcategory}>
      <CheckboxRow
        testID={`checkbox-subcategory-${tag}`}
        value={convertCategoryTitleToSentenceCase(displayName)}
        accessibilityLabel={displayName}
        labelSize="sm"
        isChecked={isSelected}
        onChange={() => onSelection(tag)}
      />
    </View>
  );
}

/**
 * The category's checkbox row starts at MIN_TOUCH_SIZE - 12 and a subcategory's at MIN_TOUCH_SIZE
 * + 4, which indents it by 16. Changing the row's negative margin changes that indent as well.
 */
const styles = StyleSheet.create({
  // Lines the chevron up with the heading.
  row: { flexDirection: 'row', alignItems: 'center', marginLeft: -12 },
  expander: { width: MIN_TOUCH_SIZE, height: MIN_TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
  subcategory: { marginLeft: MIN_TOUCH_SIZE + 4 },
});
