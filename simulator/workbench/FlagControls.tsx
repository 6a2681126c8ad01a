import type { Simulator } from '../Simulator';
import { Row, Switch } from './fields';
import type { Snapshot } from './useSnapshot';

interface FlagControlsProps {
  simulator: Simulator;
  snapshot: Snapshot;
}

export function FlagControls({ simulator, snapshot: { flags, experiments } }: FlagControlsProps) {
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
