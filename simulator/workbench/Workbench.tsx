/*
 * Runs the phone in a frame and the controls in the page around it. The two are joined by the
 * simulator object on the frame's window, so the controls appear only after the frame has loaded.
 */
import { useReducer, useState } from 'react';
import type { Simulator } from '../Simulator';
import { Controls } from './Controls';
import './workbench.css';

/** The phone with its controls beside it. */
export function Workbench() {
  const [simulator, setSimulator] = useState<Simulator>();
  const [address, setAddress] = useState(() => phoneAddress(location.search));
  // Used as the frame's key: a higher count mounts a new frame even if the address is unchanged.
  const [run, restart] = useReducer((count: number) => count + 1, 0);

  function choose(search: string) {
    history.replaceState(null, '', search);
    // The old frame's simulator is dropped at once, so no control can act on it while the new one
    // loads.
    setSimulator(undefined);
    setAddress(phoneAddress(search));
    restart();
  }

  return (
    <main className="workbench">
      <iframe
        key={run}
        title="Phone"
        src={address}
        onLoad={event => {
          const phone = event.currentTarget.contentWindow as (Window & typeof globalThis) | null;
          if (!phone) return;
          globalThis.simulator = phone.simulator;
          setSimulator(phone.simulator);
        }}
      />
      {simulator && <Controls simulator={simulator} onChoose={choose} />}
    </main>
  );
}

/**
 * Adds the phone parameter to the query: '?root=Chat' becomes '?root=Chat&phone='.
 */
function phoneAddress(search: string) {
  const parameters = new URLSearchParams(search);
  parameters.set('phone', '');
  return `?${parameters}`;
}
