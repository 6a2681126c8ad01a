/*
 * Runs the feed and the Friends screen side by side against one simulated backend, to check that a
 * change made in one reaches the other. Focus events stand in for the user going back and forth,
 * and backend faults hold answers back, so that the tests can look at the moments in between.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { pass, sendFocus, setConnected, signIn } from 'attendee-common/testing';
import { SocialGraphModule } from 'attendee-social-graph';
import { View } from 'react-native';
import { host } from 'simulator/host';
import { backend, members, people } from 'simulator/services';
import { Discovery } from '../../Discovery';
import { Phone } from '../../testing';

const { malik, dev, eli, clara } = members;
const Friends = new SocialGraphModule().module;

/** The host keeps both roots mounted and gives one of them the focus. */
async function visit(root: 'feed' | 'friends') {
  sendFocus('feed', root === 'feed');
  sendFocus('friends', root === 'friends');
  await pass(500);
}

/**
 * Both roots are mounted and can show the same button, so the search has to stay within one of
 * them. It gives null for a missing button, whereas `press` throws.
 */
const find = (root: 'feed' | 'friends', button: string) =>
  within(screen.getByTestId(root)).queryByRole('button', { name: button });

async function press(root: 'feed' | 'friends', button: string) {
  fireEvent.press(within(screen.getByTestId(root)).getByRole('button', { name: button }));
  await pass(500);
}

// The feature flag has to be set before anything is rendered. The feed has the focus when a test
// begins.
beforeEach(async () => {
  for (const level of ['log', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  host.state.featureFlags.social_graph_friends_carousel = true;
  await signIn(people.maya);
  render(
    <Phone>
      <View testID="feed">
        <Discovery identifier="feed" />
      </View>
      <View testID="friends">
        <Friends identifier="friends" initialRoute="friends?tab=followers" />
      </View>
    </Phone>,
  );
  await visit('feed');
});
afterEach(() => jest.restoreAllMocks());

// While the fetch hangs, Friends can't have a new list, so the button can only have gone because
// of the acceptance itself. Once the backend answers, the count comes from the fresh list.
it('shows in Friends whom the user has accepted in the feed, also before the list is there anew', async () => {
  expect(find('friends', `Accept, ${malik.name}`)).not.toBeNull();
  backend.faults.set('GET /socialgraph', 'hang');
  await press('feed', `Accept, ${malik.name}`);
  expect(find('friends', `Accept, ${malik.name}`)).toBeNull();
  backend.faults.clear();
  await pass(500);
  expect(screen.getByText('Requests (1)')).toBeOnTheScreen();
});

// The two requests arrive after the feed has got the focus back, so Friends learns of them only
// through the acceptance. The loop leaves and returns twice, since the announcement is expected
// after the second return.
it('announces requests that only the Friends screen behind the feed has loaded', async () => {
  await visit('friends');
  await visit('feed');
  for (const { id } of [eli, clara]) backend.relationships.request(id, people.maya.id);
  await press('feed', `Accept, ${malik.name}`);
  for (const _ of ['counted', 'announced']) {
    sendFocus('feed', false);
    await visit('feed');
  }
  expect(screen.getByText("Somebody's popular")).toBeOnTheScreen();
});

// The request disappears from the backend alone, so the feed still offers it. Accepting it fails
// with a message, and the next return to the feed must clear the card away.
it('no longer offers a withdrawn request once the user has tried to accept it and is back', async () => {
  backend.relationships.remove(malik.id, people.maya.id);
  await press('feed', `Accept, ${malik.name}`);
  expect(screen.getByText(/^Error accepting request/)).toBeOnTheScreen();
  sendFocus('feed', false);
  await visit('feed');
  expect(find('feed', `Accept, ${malik.name}`)).toBeNull();
});

describe('whom the user has followed in Friends', () => {
  const [followBack, accept] = [`Follow back, ${dev.name}`, `Accept, ${malik.name}`];

  // The write is still hanging when the feed gets the focus, so a refresh at that moment alone
  // would bring the old state. Malik's card must remain, which shows that the section wasn't just
  // emptied.
  it('is no longer offered in the feed, though the user was back before the service had answered', async () => {
    backend.faults.set('PUT /socialgraph', 'hang');
    await visit('friends');
    await press('friends', followBack);
    await visit('feed');
    backend.faults.clear();
    await pass(500);
    expect(find('feed', followBack)).toBeNull();
    expect(find('feed', accept)).not.toBeNull();
  });

  // Offline, the feed can't load new suggestions and must keep the ones it has. The refresh is put
  // off, not dropped: the followed person goes once the network is back.
  it('stays in the feed with all others until there is a network', async () => {
    await visit('friends');
    await press('friends', followBack);
    await setConnected(false);
    await visit('feed');
    expect(find('feed', accept)).not.toBeNull();
    await setConnected(true);
    await pass(500);
    expect(find('feed', followBack)).toBeNull();
    expect(find('feed', accept)).not.toBeNull();
  });
});
