/*
 * Compares the metadata built for both services from the same input, once with every field filled
 * and then with sparse or odd ones. The strict comparison matters: it fails on a key that is
 * present but undefined, which a plain toEqual would let through.
 */
import { deviceInfo } from '../device/deviceInfo';
import { poseAs } from '../testing';
import { getAnalyticsMetadata, type TrackEventBaseVars, TrackingClient } from './getAnalyticsMetadata';

/**
 * What the experiment service gets even if nothing is known of the event.
 */
const withoutDevice = { Platform: 'ios', 'Device Type': 'mobile', 'Logged In': 'false' };

/**
 * Rank 0 is chosen on purpose here: it has to arrive as '0' and not vanish as a falsy value.
 */
const everything: TrackEventBaseVars = {
  screen: 'Feed',
  heapCategory: 'home-feed',
  isAuthenticated: true,
  bucketKey: 'near-you',
  customMetadata: { source: 'carousel' },
  eventMetadata: {
    id: '7',
    title: 'Jazz night',
    videoURL: 'https://video.example/7',
    badge: 'sold_out',
    discountBadge: { type: 'bogo', amount: 10 },
    isPromoted: true,
    engagementMetadata: { rank: 0, page: 2 },
  },
};

it('describes an event for the analytics service', () => {
  expect(getAnalyticsMetadata(TrackingClient.HEAP, everything)).toStrictEqual({
    category: 'home-feed',
    event_id: '7',
    event_title: 'Jazz night',
    event_has_video: 'true',
    is_ad: 'true',
    rank: '0',
    page: '2',
    discount_type: 'bogo',
    discount_amount: 10,
    source: 'carousel',
  });
});

it('describes an event for the experiment service', () => {
  expect(getAnalyticsMetadata(TrackingClient.STATSIG, everything)).toStrictEqual({
    Screen: 'Feed',
    Platform: 'ios',
    'Device Type': 'mobile',
    'Logged In': 'true',
    RecListName: 'near-you',
    badge_label: 'sold_out',
    is_ad: 'true',
    Rank: '0',
    discount_type: 'bogo',
    discount_amount: 10,
    source: 'carousel',
  });
});

// Each row holds a name, the input, and what the analytics and the experiment service should get.
// Empty texts vanish for both, while an empty video address still yields 'false' for the first.
// The custom Screen replaces 'Feed' for the second and is simply added for the first, which has no
// such key.
it.each<[string, TrackEventBaseVars, object, object]>([
  ['nothing known', {}, {}, withoutDevice],
  [
    'empty texts',
    { bucketKey: '', heapCategory: '', eventMetadata: { id: '', badge: '' } },
    {},
    withoutDevice,
  ],
  [
    'not promoted',
    { eventMetadata: { isPromoted: false } },
    { is_ad: 'false' },
    { ...withoutDevice, is_ad: 'false' },
  ],
  [
    'a video without address',
    { eventMetadata: { videoURL: '' } },
    { event_has_video: 'false' },
    withoutDevice,
  ],
  [
    "the caller's own keys",
    { screen: 'Feed', customMetadata: { Screen: 'Mine' } },
    { Screen: 'Mine' },
    { ...withoutDevice, Screen: 'Mine' },
  ],
])('with %s', (_case, vars, heap, statsig) => {
  expect(getAnalyticsMetadata(TrackingClient.HEAP, vars)).toStrictEqual(heap);
  expect(getAnalyticsMetadata(TrackingClient.STATSIG, vars)).toStrictEqual(statsig);
});

// Both have to be set: the label comes from the platform, the device type from isTablet.
it('knows an Android tablet', () => {
  poseAs('android');
  const tablet = jest.spyOn(deviceInfo, 'isTablet').mockReturnValue(true);
  expect(getAnalyticsMetadata(TrackingClient.STATSIG, {})).toMatchObject({
    Platform: 'android',
    'Device Type': 'tablet',
  });
  // The spy sits on the shared deviceInfo object and would make later tests run on a tablet.
  tablet.mockRestore();
});

// The cast gets 2 past the compiler, which allows only 0 and 1.
it('refuses a platform that it does not know', () => {
  expect(() => getAnalyticsMetadata(2 as TrackingClient, {})).toThrow('Unsupported tracking platform: 2');
});
