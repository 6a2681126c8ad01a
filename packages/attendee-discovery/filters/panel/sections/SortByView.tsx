/*
 * Offers the sort orders as a radio section. Relevance and date are always among the rows, while
 * distance and price join them only when their experiments are on. The selection belongs to the
 * caller.
 */
import { useT } from 'attendee-common';
import { SortingCriteria } from '../../../search/SortingCriteria';
import { RadioSection } from '../../controls/RadioSection';

interface Props {
  selectedSortByFilter: SortingCriteria;
  toggleSortByFilter: (sort: SortingCriteria) => void;
  distanceSortExperimentEnabled: boolean;
  priceSortExperimentEnabled: boolean;
}

export function SortByView({
  selectedSortByFilter,
  toggleSortByFilter,
  distanceSortExperimentEnabled,
  priceSortExperimentEnabled,
}: Props) {
  const t = useT();
  // Relevance is called "Best match" as soon as either experiment is on. All four orders have a
  // label even when distance or price isn't offered, so the lookup by key works for every
  // combination of rows.
  const labels = {
    [SortingCriteria.RELEVANCE]:
      distanceSortExperimentEnabled || priceSortExperimentEnabled ? t('Best match') : t('Relevance'),
    [SortingCriteria.DATE_AND_TIME]: t('Date'),
    [SortingCriteria.DISTANCE]: t('Distance'),
    [SortingCriteria.PRICE]: t('Price'),
  };

  return (
    <RadioSection
      title={t('Sort by', { _context: 'Sort by filter title' })}
      dataKeys={[
        SortingCriteria.RELEVANCE,
        SortingCriteria.DATE_AND_TIME,
        ...(distanceSortExperimentEnabled ? [SortingCriteria.DISTANCE] : []),
        ...(priceSortExperimentEnabled ? [SortingCriteria.PRICE] : []),
      ]}
      getDataItemTitle={key => labels[key]}
      selected={selectedSortByFilter}
      setSelected={toggleSortByFilter}
    />
  );
}
