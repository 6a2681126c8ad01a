/*
 * Shows friend cards in five relationships and the feed's alerts in three sync states. The cards
 * are fixed data and their follow actions do nothing; only dismissal changes what is drawn. The
 * alerts take their state from the simulated backend and from storage, so a button first writes to
 * both and then mounts the alerts anew.
 */
import { storage } from 'attendee-common';
import { type Friend, FriendCard, SocialGraphAlerts } from 'attendee-social-graph';
import { Button, ButtonText } from 'pellucine';
import { useEffect, useState } from 'react';
import { host } from '../host';
import { backend, members, people } from '../services';
import { Specimen, Specimens } from './Specimens';
import { Stack } from './Stack';

/** What the social graph gives the feed, as Maya sees it. */
export function SocialGraphSection() {
  // Runs after mounting and leaves a user who is signed in already as they are.
  useEffect(() => {
    if (!host.state.user) host.signIn(people.maya);
  }, []);
  return (
    <>
      <Cards />
      <Alerts />
    </>
  );
}

const follows = { type: 'FOLLOW', isPending: false } as const;
const asked = { type: 'FOLLOW', isPending: true } as const;

/**
 * `in` is what the friend has towards the user, `out` what the user has towards the friend: a
 * pending `in` is a request to answer, a pending `out` one that waits for the friend.
 */
const CARDS: [string, Friend][] = [
  ['a suggestion', friendOf(members.clara, { out: { type: 'NONE' } })],
  ['asks to follow', friendOf(members.malik, { in: asked })],
  ['follows the user', friendOf(members.dev, { in: follows })],
  ['was asked', friendOf(members.ines, { out: asked })],
  ['both follow', friendOf(members.lena, { in: follows, out: follows })],
];

function friendOf(
  { id, name, photo }: (typeof members)['lena'],
  relationship: Friend['relationship'],
): Friend {
  // A photo of null becomes undefined, since the optional field is left unset that way.
  return { id, name, profilePictureUrl: photo ?? undefined, relationship };
}

function Cards() {
  // Ids of dismissed cards, held here alone: the cards are back after a remount.
  const [dismissed, setDismissed] = useState<string[]>([]);
  return (
    <Specimens title="Friend cards">
      {CARDS.filter(([, { id }]) => !dismissed.includes(id)).map(([name, friend]) => (
        <Specimen key={friend.id} name={name}>
          <FriendCard
            friend={friend}
            isAuthenticated
            onFollow={ignore}
            onAcceptFollowRequest={ignore}
            onReviewFollow={ignore}
            onReviewAcceptedFollow={ignore}
            onDismiss={id => setDismissed([...dismissed, id])}
          />
        </Specimen>
      ))}
    </Specimens>
  );
}

const ignore = () => {};

const SYNC_STATES = {
  'A sync is running': 'inprogress-visible',
  'A sync has finished': 'completed',
  'No sync': '',
};

function Alerts() {
  // Serves as the `key` of the alerts: going from 0 to 1 makes React discard the mounted ones and
  // create new ones.
  const [slot, setSlot] = useState(0);

  async function show(state: string) {
    const userId = host.state.user?.id ?? '';
    // One contact never arrives, so this synchronization never finishes.
    backend.socialGraph.state.synchronizations.gallery = { userId, total: 2, received: 1, polls: 0 };
    // Counts kept from an earlier state would otherwise still be there when the alerts mount.
    await storage.multiRemove(['followerRequestCount', 'followerRequestHiddenCount']);
    await storage.multiSet(
      [
        ['ContactBackgroundSyncState', state],
        ['ContactsSyncId', 'gallery'],
      ],
      true,
    );
    // Comes last, after both writes are awaited, so that the new alerts find the chosen state.
    setSlot(slot + 1);
  }

  return (
    <Specimens title="Feed alerts">
      <Specimen name="the feed's slot" wide>
        <Stack height={110}>
          <SocialGraphAlerts key={slot} />
        </Stack>
      </Specimen>
      {Object.entries(SYNC_STATES).map(([name, state]) => (
        <Button key={name} size="sm" variant="outline" onPress={() => show(state)}>
          <ButtonText>{name}</ButtonText>
        </Button>
      ))}
    </Specimens>
  );
}
