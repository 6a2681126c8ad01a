import { AppState } from 'react-native';
import { deviceInfo } from '../device/deviceInfo';
import { EnvironmentModule } from '../environment/EnvironmentModule';
import { ExperimentsClient } from '../experiments/ExperimentsClient';
import { fetchJson } from '../requests/fetchJson';
import { statusOf } from '../requests/RequestError';
import { settings } from '../settings';

export type AnalyticsProperties = Record<string, unknown>;

/**
 * What waits to be sent to the analytics service, for every client of it together. It leaves in one batch after a
 * short while, or when the app goes to the background; without a network it waits for the next occasion.
 */
export const analyticsOutbox = {
  track(event: string, properties: AnalyticsProperties) {
    events.push({
      event,
      properties: sendable(properties),
      timestamp: new Date().toISOString(),
      // The service drops what reaches it twice, after an answer that was lost.
      idempotency_key: Math.random().toString(36).slice(2) + Date.now().toString(36),
    });
    if (events.length > MOST_EVENTS) events.shift();
    sendSoon();
  },

  describeUser(properties: AnalyticsProperties) {
    userProperties = { ...userProperties, ...sendable(properties) };
    sendSoon();
  },
};

interface TrackedEvent {
  event: string;
  properties: Record<string, string | number>;
  timestamp: string;
  idempotency_key: string;
}

const WAIT_MS = 10_000;
/** The service takes no more in one request, and a phone without a network should not collect for ever. */
const MOST_EVENTS = 1000;
/** The service refuses longer texts. */
const LONGEST_TEXT = 1023;

let events: TrackedEvent[] = [];
let userProperties: TrackedEvent['properties'] = {};
let timer: ReturnType<typeof setTimeout> | undefined;

AppState.addEventListener('change', state => {
  if (state === 'background') sendNow();
});

function sendSoon() {
  timer ??= setTimeout(sendNow, WAIT_MS);
}

async function sendNow() {
  clearTimeout(timer);
  timer = undefined;
  const [leaving, described] = [events, userProperties];
  events = [];
  userProperties = {};
  if (leaving.length > 0) {
    const done = await deliver('/api/track', identity => ({
      events: leaving.map(event => ({ identity, ...event })),
    }));
    if (!done) events = [...leaving, ...events].slice(-MOST_EVENTS);
  }
  if (Object.keys(described).length > 0) {
    const done = await deliver('/api/add_user_properties', identity => ({ identity, properties: described }));
    if (!done) userProperties = { ...described, ...userProperties };
  }
}

/** Answers false when another try may help. What the service has refused it would refuse again. */
async function deliver(path: string, contentFor: (identity: string) => object): Promise<boolean> {
  try {
    const [app_id, identity] = await Promise.all([appId(), deviceIdentity()]);
    await fetchJson(settings.heap.host + path, {
      body: { app_id, ...contentFor(identity) },
    });
    return true;
  } catch (error) {
    const status = statusOf(error) ?? 0;
    return status >= 400 && status < 500 && status !== 408 && status !== 429;
  }
}

async function appId() {
  const { prod, test } = settings.heap.appIds;
  return (await EnvironmentModule.environmentName()) === 'prod' ? prod : test;
}

const deviceIdentity = async () => (await ExperimentsClient.stableID()) || deviceInfo.uniqueId();

/** The service takes texts and numbers. A record is left out, whatever it may hold. */
function sendable(properties: AnalyticsProperties): TrackedEvent['properties'] {
  const result: TrackedEvent['properties'] = {};
  for (const [name, value] of Object.entries(properties)) {
    if (typeof value === 'number') result[name] = value;
    else if (typeof value === 'string' || typeof value === 'boolean')
      result[name] = String(value).slice(0, LONGEST_TEXT);
  }
  return result;
}
