import type { Root } from 'react-dom/client';
import { host } from '../host';
import type { PersonName } from '../Simulator';

export interface LaunchOptions {
  /** The title of the tab that shows first. */
  tab?: 'Discover' | 'Tickets' | 'Saved' | 'Account';
  /** A link that starts the app, such as "/tickets/TicketDetails?order_id=1". */
  path?: string;
  /** One root alone, without the tabs. */
  root?: string;
  props?: Record<string, unknown>;
  /** Who is signed in. */
  user?: PersonName;
  flags?: Record<string, boolean>;
  /** Puts a `StackProbe` in the place of every feature, for journeys that are about none of them. */
  probes?: boolean;
}

declare global {
  /** With `?phone=idle` the app waits to be launched, so that a journey can prepare the phone first. */
  var idlePhone: Promise<{ launch(options: LaunchOptions): Promise<void> }> | undefined;
}

/** Loads the app and shows it on the phone. */
export async function launch(
  page: Root,
  { tab, path, root, props = {}, user, flags, probes }: LaunchOptions,
) {
  // Some browsers would restore the offsets of lists and pagers after a restart.
  history.scrollRestoration = 'manual';
  if (user) simulator.signIn(user);
  for (const [key, on] of Object.entries(flags ?? {})) simulator.setFlag(key, on);
  // The app must not receive events from before its start.
  await new Promise<void>(resolve => host.later(resolve));

  const [{ Phone }, { replaceFeaturesWithProbes }] = await Promise.all([
    import('./Phone'),
    import('./roots'),
  ]);
  if (probes) replaceFeaturesWithProbes();
  if (root) host.navigation.startAlone(root, props);
  else host.navigation.start({ tab, path });
  page.render(<Phone />);
}
