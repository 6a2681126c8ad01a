/*
 * Shows event placeholders with bars 220, 180 and 160 wide in a loading area.
 */
import { LoadingArea } from 'attendee-common';
import { EventPlaceholders } from '../../eventCards/EventPlaceholders';

export const CollectionEventsSkeleton = () => (
  <LoadingArea>
    <EventPlaceholders
      bars={[
        { width: 220, height: 16 },
        { width: 180, height: 12 },
        { width: 160, height: 12 },
      ]}
    />
  </LoadingArea>
);
