/*
 * Reduces the price filter to a free-only toggle. It starts as on for the free criterion alone, so
 * a range such as $25 and under starts as off.
 */
import { useT } from 'attendee-common';
import { PriceRangeCriteria } from '../../../search/PriceRangeCriteria';
import { ToggleView } from '../../controls/ToggleView';

interface Props {
  selectedPriceRange: PriceRangeCriteria;
  toggleTicketPrice: (isFreeOnly: boolean) => void;
}

export function TicketPriceView({ selectedPriceRange, toggleTicketPrice }: Props) {
  const t = useT();
  return (
    <ToggleView
      title={t('Ticket price')}
      description={t('Show only free events')}
      testIdBase="ticket-price"
      initialValue={selectedPriceRange === PriceRangeCriteria.FREE_EVENTS}
      onToggle={toggleTicketPrice}
    />
  );
}
