/*
 * Draws a switch for each flag and experiment in the snapshot, so a new one appears once the app
 * has asked for it.
 */
import { Row, Switch } from './fields';
import type { SnapshotProps } from './useSnapshot';

/**
 * An experiment is on for true and for the text 'true'. Switching it replaces this parameter and
 * keeps the others.
 */
export function FlagControls({ simulator, snapshot: { flags, experiments } }: SnapshotProps) {
  return (
    <Row title="Flags and experiments that the app has asked for (most take effect after a restart)">
      {Object.entries(flags).map(([key, on]) => (
        <Switch key={key} label={key} checked={on} onChange={value => simulator.setFlag(key, value)} />
      ))}
      {Object.entries(experiments).map(([key, parameters]) => (
        <Switch
          key={key}
          label={`${key} (experiment)`}
          checked={String(parameters.enabled) === 'true'}
          onChange={enabled => simulator.setExperiment(key, { ...parameters, enabled })}
        />
      ))}
    </Row>
  );
}
