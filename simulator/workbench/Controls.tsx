/*
 * Puts the rows of the panel together and feeds them from one snapshot, so that they all show the
 * same moment. The rows change the simulator directly and see the effect in a later snapshot. Only
 * the phone row can ask for another address.
 */
import type { Simulator } from '../Simulator';
import { DeviceControls } from './DeviceControls';
import { FlagControls } from './FlagControls';
import { HostControls } from './HostControls';
import { Log } from './Log';
import { PhoneControls } from './PhoneControls';
import { ServiceControls } from './ServiceControls';
import { useSnapshot } from './useSnapshot';

interface ControlsProps {
  simulator: Simulator;
  /** Gives the phone another address. */
  onChoose(search: string): void;
}

export function Controls({ simulator, onChoose }: ControlsProps) {
  // Taken once here, not in each row, which keeps it to one timer for the whole panel.
  const snapshot = useSnapshot(simulator);
  return (
    <div className="controls">
      <PhoneControls simulator={simulator} snapshot={snapshot} onChoose={onChoose} />
      <HostControls simulator={simulator} snapshot={snapshot} />
      <FlagControls simulator={simulator} snapshot={snapshot} />
      <DeviceControls simulator={simulator} snapshot={snapshot} />
      <ServiceControls simulator={simulator} snapshot={snapshot} />
      <Log {...snapshot} />
    </div>
  );
}
