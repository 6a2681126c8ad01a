/*
 * Chooses what the phone runs and offers its buttons. Platform and root live in the page's query,
 * so choosing one hands a new query upwards and the phone is loaded again, while the buttons act
 * on the running simulator.
 */
import { Action, Choice, named, Row } from './fields';
import type { SnapshotProps } from './useSnapshot';

interface PhoneControlsProps extends SnapshotProps {
  onChoose(search: string): void;
}

export function PhoneControls({ simulator, snapshot, onChoose }: PhoneControlsProps) {
  // Read at each render, and edited as a whole, so a choice leaves the other parameters alone.
  const address = new URLSearchParams(location.search);

  function choose(name: string, value: string) {
    // An empty value removes the parameter: choosing the whole app turns
    // '?platform=android&root=Chat' into '?platform=android'.
    if (value) address.set(name, value);
    else address.delete(name);
    onChoose(`?${address}`);
  }

  return (
    <Row title="Phone">
      <Choice
        label="Platform"
        value={address.get('platform') ?? 'ios'}
        options={{ ios: 'iOS', android: 'Android' }}
        onChange={platform => choose('platform', platform)}
      />
      <Choice
        label="Shows"
        value={address.get('root') ?? ''}
        options={{ '': 'the whole app', ...named(snapshot.registeredRoots) }}
        onChange={root => choose('root', root)}
      />
      <Action label="Back" onPress={() => simulator.pressBack()} />
      <Action label="Restart" onPress={() => simulator.restart()} />
      <Action label="Start fresh" onPress={() => simulator.startFresh()} />
      <Action label="First run" onPress={() => simulator.startFirstRun()} />
      <a href="?gallery" target="_blank" rel="noopener">
        Gallery
      </a>
    </Row>
  );
}
