/*
 * Supplies the tests of the guide views with sample data, analytics spies, recorded view traces,
 * and layout and scroll events. The sizes describe a screen 390 wide and 844 high.
 */
import { fireEvent, type screen } from '@testing-library/react-native';
import { AnalyticsClient } from 'attendee-common';
import { host } from 'simulator/host';
import type { DisplayGuide, GuideEvent } from '../../data/model/Guide';

/**
 * `fields` comes last and is merged only at the top level: passing `location` replaces the whole
 * location.
 */
export const anEvent = (number: number, fields: Partial<GuideEvent> = {}): GuideEvent => ({
  eventId: `e${number}`,
  name: `Event ${number}`,
  coverMedia: { type: 'image', mediaUrl: `https://media.example/${number}.jpg` },
  location: { name: 'The Hall' },
  ticketPricing: { currencyCode: 'USD', minPriceAmount: 3000 },
  startDateTime: { dateUtc: '2024-05-30T23:22:25+0000', timeZone: 'America/Los_Angeles' },
  ...fields,
});

/**
 * The default events have the ids e0, e1 and e2, built anew on each call.
 */
export const aGuide = (fields: Partial<DisplayGuide> = {}): DisplayGuide => ({
  guideId: 'jazz',
  name: 'Late jazz',
  owner: { profileId: 'ada', displayName: 'Ada Brook' },
  followerCount: 0,
  coverImage: { type: 'image', mediaUrl: 'https://media.example/cover.jpg' },
  events: [anEvent(0), anEvent(1), anEvent(2)],
  userIsFollowing: false,
  ...fields,
});

/**
 * The spies sit on the prototype, so they also catch clients created earlier, and their empty
 * implementations keep calls from going further.
 */
export const spyOnAnalytics = () => ({
  events: jest.spyOn(AnalyticsClient.prototype, 'sendEvent').mockImplementation(),
  screenViews: jest.spyOn(AnalyticsClient.prototype, 'sendScreenView').mockImplementation(),
  affiliateCode: jest.spyOn(AnalyticsClient.prototype, 'set').mockImplementation(),
});

/** The starts and stops of view traces that reached the host, in order. */
export const viewTraces = () =>
  host.calls
    .filter(({ method }) => /^(start|stop)View$/.test(method))
    .map(({ method, args }) => [method, args[0]]);

export function layOut(element: ReturnType<typeof screen.getByTestId>, height: number) {
  fireEvent(element, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 390, height } } });
}

/**
 * With the default height, the end of the content is reached at y = 4156, which is 5000 less 844.
 */
export const scrolledTo = (y: number, contentHeight = 5000) => ({
  nativeEvent: {
    contentOffset: { x: 0, y },
    contentSize: { width: 390, height: contentHeight },
    layoutMeasurement: { width: 390, height: 844 },
  },
});
