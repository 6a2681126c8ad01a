/*
 * Shows an event's badges, its discount badge and the favorite heart in captioned rows. The first
 * row takes its entries from the values of `BadgeType`, so it follows that type without a list
 * here.
 */
import { Badge, BadgeType, convertBadgeData, DiscountBadge, FavoriteButton } from 'attendee-common';
import { events } from '../services';
import { Specimen, Specimens } from './Specimens';

/**
 * Read once, as the module loads. Without a badge the specimen stays, with its caption alone.
 */
const { discountBadge } = events.discounted;

export function SignalsSection() {
  return (
    <>
      <Specimens title="Signal">
        {Object.values(BadgeType).map(type => (
          <Specimen key={type} name={type}>
            <Badge {...convertBadgeData(type)} />
          </Specimen>
        ))}
      </Specimens>
      <Specimens title="Discount">
        <Specimen name="beside a price">{discountBadge && <DiscountBadge {...discountBadge} />}</Specimen>
      </Specimens>
      <Specimens title="Heart">
        {[false, true].map(isBookmarked => (
          <Specimen key={String(isBookmarked)} name={isBookmarked ? 'saved' : 'not saved'}>
            <FavoriteButton isAuthenticated isBookmarked={isBookmarked} onPressBookmark={() => {}} />
          </Specimen>
        ))}
      </Specimens>
    </>
  );
}
