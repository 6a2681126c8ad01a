/*
 * Lists the organizer's collections with a button that adds the next page. The rows and the paging
 * both come from the profile's provider: loadMore extends the list there, and this component
 * renders again with the longer one. It keeps no state of its own.
 */
import { useT } from 'attendee-common';
import { StyleSheet, View } from 'react-native';
import { SectionTitle } from '../eventCards/SectionTitle';
import { useCollections, useCollectionsPagination } from '../provider/OrganizerProfileProvider';
import { OrganizerCollection } from './OrganizerCollection';
import { ShowMoreButton } from './ShowMoreButton';

/** The rows are rendered all at once, so their number needs an end. */
const MAX_COLLECTIONS = 250;

/** The collections tab. It scrolls with the profile. */
export function CollectionsList() {
  const t = useT();
  const { collections } = useCollections();
  const { hasMore, loadMore } = useCollectionsPagination();

  // The limit stops further requests but does not cut the list: at 249 the button is still
  // offered, and a page of five would bring the rows to 254.
  return (
    <View style={styles.tab}>
      <SectionTitle>{t('Collections')}</SectionTitle>
      {collections.map(collection => (
        <View key={collection.id} style={styles.row}>
          <OrganizerCollection collection={collection} />
        </View>
      ))}
      {hasMore && collections.length < MAX_COLLECTIONS && (
        <View style={styles.footer}>
          <ShowMoreButton
            loadMore={loadMore}
            onLoadMoreFailureMessage={t(
              'Something happened while loading more collections. Please try again later.',
            )}
            analyticsParams={{ type: 'collections' }}
          />
        </View>
      )}
    </View>
  );
}

/**
 * A row has a minimum height rather than a fixed one, so it can grow with larger type.
 */
const styles = StyleSheet.create({
  tab: { paddingHorizontal: 16 },
  row: { minHeight: 104, paddingVertical: 8 },
  footer: { alignItems: 'center', paddingVertical: 16 },
});
