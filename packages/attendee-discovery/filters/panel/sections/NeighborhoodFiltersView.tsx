/*
 * Lists the neighborhoods as checkboxes, identified by key and titled by display name. The
 * selection is a list of keys that the caller owns. A long list gets a limit, with titles for
 * expanding and folding it.
 */
import { useT } from 'attendee-common';
import type { NeighborhoodItem } from '../../../data/aggregations/extractSortedNeighborhoods';
import { CheckboxSection } from '../../controls/CheckboxSection';

interface Props {
  neighborhoods: readonly NeighborhoodItem[];
  selectedNeighborhoods: readonly string[];
  setSelectedNeighborhoods: (keys: readonly string[]) => void;
  isActiveSearch: boolean;
}

/**
 * The limit applies only beyond this number: 8 neighborhoods get no limit at all, while 9 get a
 * limit of 8.
 */
const VISIBLE_NEIGHBORHOODS = 8;

export function NeighborhoodFiltersView({
  neighborhoods,
  selectedNeighborhoods,
  setSelectedNeighborhoods,
  isActiveSearch,
}: Props) {
  const t = useT();
  // With nothing to choose from, the whole section disappears, title included. The hook has to
  // stay above this line, because hooks can't follow a conditional return.
  if (neighborhoods.length === 0) return null;

  return (
    <CheckboxSection
      title={t('Neighborhood', { _context: 'Neighborhood filter section header' })}
      dataKeys={neighborhoods.map(({ key }) => key)}
      getDataItemTitle={key => neighborhoods.find(item => item.key === key)?.display_name ?? ''}
      selected={selectedNeighborhoods}
      setSelected={setSelectedNeighborhoods}
      isActiveSearch={isActiveSearch}
      displayOptions={{
        visibleItemsLimit: neighborhoods.length > VISIBLE_NEIGHBORHOODS ? VISIBLE_NEIGHBORHOODS : undefined,
        showMoreItemsTitle: t('Show all', { _context: 'Show all neighborhood filters' }),
        showLessItemsTitle: t('Show less', { _context: 'Show less neighborhood filters' }),
      }}
    />
  );
}
