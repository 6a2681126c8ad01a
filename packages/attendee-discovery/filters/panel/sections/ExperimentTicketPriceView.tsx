/*
 * Offers the price ranges as one radio choice: free, up to $25, up to $50 or any price. The caller
 * owns the selection and gets the chosen criterion back.
 */
import { useT } from 'attendee-common';
import { PriceRangeCriteria } from '../../../search/PriceRangeCriteria';
import { RadioSection } from '../../controls/RadioSection';

interface Props {
  /** Undefined while the search asks for paid events, which none of the choices describes. */
  selectedPriceRange: PriceRangeCriteria | undefined;
  selectPriceRange: (choice: PriceRangeCriteria) => void;
}

const PRICE_KEYS = Object.values(PriceRangeCriteria);

export function ExperimentTicketPriceView({ selectedPriceRange, selectPriceRange }: Props) {
  const t = useT();
  // Every value in PRICE_KEYS needs an entry here, since the rows look up their titles by the same
  // key.
  const labels = {
    [PriceRangeCriteria.FREE_EVENTS]: t('Free events only'),
    [PriceRangeCriteria.MID_PRICE_FILTER]: t('$25 and under'),
    [PriceRangeCriteria.MAX_PRICE_FILTER]: t('$50 and under'),
    [PriceRangeCriteria.ANY_PRICE]: t('Any price'),
  };

  return (
    <RadioSection
      title={t('Ticket price')}
      dataKeys={PRICE_KEYS}
      getDataItemTitle={key => labels[key]}
      selected={selectedPriceRange}
      setSelected={selectPriceRange}
    />
  );
}
