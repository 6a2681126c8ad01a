/*
 * Lets one sign in as one of the simulated people, sign out, or open a path in the app.
 */
import type { PersonName } from '../Simulator';
import { people } from '../services';
import { Choice, Entry, Row } from './fields';
import type { SnapshotProps } from './useSnapshot';

export function HostControls({ simulator, snapshot }: SnapshotProps) {
  const names = Object.fromEntries(
    Object.entries(people).map(([key, { name, about }]) => [key, `${name}: ${about}`]),
  );
  // The snapshot has the user's id but the options are keyed by name, so the key is searched by
  // id. Without a match, the choice shows 'signed out'.
  const signedIn = Object.entries(people).find(([, { id }]) => id === snapshot.userId);

  return (
    <Row title="Host">
      <Choice
        label="User"
        value={signedIn?.[0] ?? ''}
        options={{ '': 'signed out', ...names }}
        onChange={name => (name ? simulator.signIn(name as PersonName) : simulator.signOut())}
      />
      <Entry label="Open" placeholder="/profile/interests" onEnter={path => simulator.open(path)} />
    </Row>
  );
}
