/*
 * Describes the request for a page of guides near the coordinates and the reading of its response;
 * nothing is sent until the effect runs. A reader that throws becomes an ordinary failure, which
 * callers handle like a failed request.
 */
import * as Effect from 'effect/Effect';
import { GetGuidesMobileBff } from '../data/bff/GetGuidesMobileBff';
import { FeedType } from '../data/model/constants';
import type { Coordinates } from '../data/model/Guide';
import { readGuidesPage } from '../data/model/readGuide';

export const fetchGuidesFeed = (feedType: FeedType, coordinates: Coordinates) =>
  GetGuidesMobileBff.use(bff => bff.getGuides(feedType === FeedType.DISCOVERY, coordinates)).pipe(
    Effect.flatMap(response => Effect.try({ try: () => readGuidesPage(response), catch: error => error })),
  );
