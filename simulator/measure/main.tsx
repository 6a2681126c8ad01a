/*
 * Lets a script outside the page render one of four candidates synchronously and remove it again.
 * Each show mounts a new React root in a new div, and clear unmounts the root that the latest show
 * stored, so the two have to alternate.
 */
import './phone';
import type { ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { createRoot, type Root } from 'react-dom/client';
import { eventCards, plainCards } from './cards';
import { kitRows, plainRows } from './rows';

const candidates: Record<string, () => ReactNode> = { kitRows, plainRows, eventCards, plainCards };

declare global {
  interface Window {
    /** Puts a candidate on the empty page and lays it out; `scripts/measure.mjs` takes the time. */
    show: (name: string) => void;
    clear: () => void;
  }
}

let root: Root;

window.show = name => {
  const container = document.body.appendChild(document.createElement('div'));
  root = createRoot(container);
  // Without flushSync React would schedule the render, and the check for children below would find
  // an empty div.
  flushSync(() => root.render(candidates[name]?.()));
  container.getBoundingClientRect();
  if (!container.hasChildNodes()) throw new Error(`${name} shows nothing`);
};

window.clear = () => {
  flushSync(() => root.unmount());
  document.body.replaceChildren();
};
