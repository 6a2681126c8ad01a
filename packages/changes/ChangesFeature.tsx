/*
 * Hosts the change flow as a feature of its own, started from a link. Each render parses the link
 * into the flow's props. If parsing throws, the error is logged and a bad-link screen, named after
 * the flow's first route, takes the flow's place, so the render itself does not fail.
 */
import {
  type FeatureRootProps,
  FlowBadLink,
  initI18n,
  type Linking,
  Logger,
  MixedNavigationContainer,
} from 'attendee-common';
import type { ChangesRoutes } from './ChangesRoutes';
import { IntegrableChanges } from './IntegrableChanges';
import { toIntegrableChangesProps } from './toIntegrableChangesProps';

export function ChangesFeature({ initialRoute, identifier }: FeatureRootProps) {
  initI18n();
  const props = readLink(initialRoute);
  return (
    <MixedNavigationContainer
      initialRoute={initialRoute}
      identifier={identifier}
      linking={NO_PATHS}
      fullScreenPages={FULL_SCREEN_PAGES}
    >
      {props ? <IntegrableChanges {...props} /> : <FlowBadLink routeName="ChangeProcess" />}
    </MixedNavigationContainer>
  );
}

function readLink(initialRoute: string | undefined) {
  try {
    return toIntegrableChangesProps(initialRoute);
  } catch (error) {
    Logger.log('Ticket Changes', 'Unreadable link', error);
    return undefined;
  }
}

/** The inner screens need records that a path cannot carry, so no path opens one. */
const NO_PATHS: Linking = { prefixes: [], getStateFromPath: () => undefined };

/**
 * Holds all routes of the flow. The type rejects unknown names but not missing ones, so a route
 * added to `ChangesRoutes` has to be added here by hand.
 */
const FULL_SCREEN_PAGES: (keyof ChangesRoutes)[] = [
  'ChangeProcess',
  'ItemSelection',
  'NewEventSelection',
  'NewItemSelection',
  'ReviewChanges',
];
