/*
 * Opens the guides at one author's profile with a stubbed REST response and checks what the user
 * sees and what is tracked. The stub sits on the client's prototype, so it must be in place before
 * the screen opens; open() keeps that order. Spies are restored after each test, so no response
 * carries over to the next.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { pass } from 'attendee-common/testing';
import { Linking, StatusBar } from 'react-native';
import { MobileBffRestClient } from '../data/bff/MobileBffRestClient';
import { captureLog } from '../data/testing';
import { spyOnAnalytics } from '../guide/testing/views';
import { openGuides } from '../testing';

const ADA = {
  profileId: 'ada',
  displayName: 'Ada Brook',
  description: 'Small stages.',
  imageUrl: 'https://media.example/ada.jpg',
};

async function open(response: unknown) {
  jest.spyOn(MobileBffRestClient.prototype, 'request').mockResolvedValue(response);
  await openGuides({ initialRoute: 'guide/profile/ada' });
}

// void makes the hook return undefined, whatever captureLog returns.
beforeEach(() => void captureLog());
afterEach(() => jest.restoreAllMocks());

// Runs once per key of ADA, blanking that field alone, so even a missing description has to lead
// to the error screen.
it.each(Object.keys(ADA))('shows the error screen for a profile with an empty %s', async field => {
  await open({ ...ADA, [field]: '' });
  expect(screen.getByTestId('try-again-button')).toBeTruthy();
});

it('shows only the links that have a URL and a known platform, and tracks a press', async () => {
  const analytics = spyOnAnalytics();
  const url = 'https://x.example/ada';
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await open({
    ...ADA,
    socials: [null, { platform: 'x' }, { platform: 'fax', url }, { platform: 'other', url }],
  });

  // Of the four entries only the last has both a URL and a known platform. getByRole throws on
  // several matches, so this also proves that the others were left out.
  fireEvent.press(screen.getByRole('link'));
  // The link opens only after the promise of canOpenURL has resolved, so the test has to let that
  // happen first.
  await pass();
  expect(openURL).toHaveBeenCalledWith(url);
  expect(analytics.screenViews.mock.calls).toEqual([['GuideAuthorProfile', undefined]]);
  expect(analytics.events.mock.calls).toEqual([
    [
      {
        action: 'AuthorProfileSocialNetworkClick',
        category: 'guides',
        params: { jubrelAuthorId: 'ada', jubrelAuthorName: 'Ada Brook', pageArea: 'GuideAuthorProfile' },
      },
    ],
  ]);
});

it.each([
  ['the profile', ADA],
  ['the error screen', null],
])('keeps the status bar readable on %s', async (_, response) => {
  await open(response);
  // UNSAFE_getByType throws unless exactly one StatusBar is rendered, so a second one would fail
  // this too.
  expect(screen.UNSAFE_getByType(StatusBar).props.barStyle).toBe('dark-content');
});
