/*
 * Joins the catalogue with the user's saved interests to decide which pills are outlined. A
 * category is outlined as soon as one of its subcategories is selected. Both lists come from
 * queries, so a changed interest reaches the pills through the data and not through local state.
 */
import { StyleSheet, View } from 'react-native';
import { useGetAllInterests } from '../data/interests/useGetAllInterests';
import { useGetUserInterests } from '../data/interests/useGetUserInterests';
import { useStopTti } from '../telemetry/useStopTti';
import { InterestCategoryTag } from './InterestCategoryTag';
import { InterestTag } from './InterestTag';

/** The categories; each opens to show its subcategories, which are what the user chooses. */
export function InterestTagContainer() {
  const { data: categories } = useGetAllInterests();
  const { data: userInterests, isLoading } = useGetUserInterests();
  // A failed request for the user's interests ends the wait too, since the query is then no longer
  // loading.
  useStopTti(!isLoading);

  // Until the user's interests are known this set is empty, and every pill appears unselected.
  const selected = new Set(userInterests?.map(({ id }) => id));
  return (
    <View style={styles.categories}>
      {categories?.map(({ id, name, subcategories }) => (
        <InterestCategoryTag
          key={id}
          tagName={name}
          isChildrenSelected={subcategories.some(subcategory => selected.has(subcategory.id))}
        >
          {subcategories.map(subcategory => (
            <InterestTag
              key={subcategory.id}
              tagId={subcategory.id}
              tagName={subcategory.name}
              isSelected={selected.has(subcategory.id)}
            />
          ))}
        </InterestCategoryTag>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  categories: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
});
