/*
 * Offers the service's operations for verifying a phone number, syncing contacts and following
 * people. Each goes through `request`, which resolves even when the service refuses, so the
 * operation decides what a refusal means; most leave that to `fetchBody`, which throws a
 * `RequestError`. A sync takes its id from `startSync`, passes it to `upload` and then asks for
 * the state with `getSyncStatus`. Follow changes whose response is lost are checked against the
 * lists that the same client fetches.
 */
import {
  asRecord,
  asTextOrDigits,
  confirmWrite,
  Logger,
  pathSegment,
  RequestError,
  required,
  timeLimits,
} from 'attendee-common';
import { REQUEST_TRACES, type RequestTraces } from '../../telemetry/traces';
import { chunk } from './chunk';
import { getLoggableMessage } from './errorMessages';
import { readUserRelationships } from './readUserRelationships';
import { type ConfirmUser, type HttpMethod, request, type SocialGraphRequest } from './request';
import { ContactsSyncState, VerificationState } from './serviceStates';

export interface UploadableContact {
  /** In E.164 form. */
  phoneNumber: string;
}

type SyncMode = 'manual' | 'background';

/**
 * The most contacts in one request: 401 contacts go out as 200, 200 and 1.
 */
const BATCH_SIZE = 200;

export const SocialGraphHttpClient = {
  /** Has a verification code sent. Rejects with the service's own message, which the onboarding tells apart. */
  register: (phoneNumber: string): Promise<unknown> =>
    logFailure(async () => {
      const response = await request({
        method: 'POST',
        url: '/phonenumber',
        traces: REQUEST_TRACES.REGISTER,
        payload: { phoneNumber },
      });
      // `fetchBody` would put the status in place of the service's message. Without a message the
      // error's text is empty.
      if (!response.ok) throw new Error(response.message ?? '');
      return response.body;
    }),

  verify: (phoneNumber: string, code: string, name: string): Promise<unknown> =>
    logFailure(() =>
      fetchBody({
        method: 'POST',
        url: '/phonenumber/verify',
        traces: REQUEST_TRACES.VERIFY,
        payload: { phoneNumber, code, name },
      }),
    ),

  // A 404 counts as a user without a verified number. Other failures reject with the bare status,
  // such as "500", so that an outage isn't taken for an unverified user.
  async getVerifiedStatus(): Promise<{ verificationState: VerificationState }> {
    const response = await request({
      method: 'GET',
      url: '/phonenumber',
      traces: REQUEST_TRACES.GET_VERIFIED_STATUS,
    });
    if (!response.ok && response.status !== 404) throw new Error(String(response.status));
    const found = response.ok ? fieldOf(response.body, 'verificationState') : undefined;
    // A missing or unknown state also falls back to unverified.
    return { verificationState: memberOf(VerificationState, found) ?? VerificationState.UNVERIFIED };
  },

  /** Resolves to the id of a new synchronization of `total` contacts. */
  startSync: (total: number, confirmUser?: ConfirmUser): Promise<string> =>
    logFailure(async () => {
      // `confirmUser` runs after the token is read and before anything is sent, so a rejection
      // there means that no synchronization is created.
      const body = await fetchBody({
        method: 'POST',
        url: '/synchronization',
        traces: REQUEST_TRACES.START_SYNC,
        payload: { total },
        confirmUser,
      });
      const syncId = required(asTextOrDigits(fieldOf(body, 'synchronizationId')), 'synchronizationId');
      Logger.log('Logger', `Obtained Contact sync ID -> ${syncId}`);
      return syncId;
    }),

  /** Sends all batches at once, and rejects as soon as one fails. */
  async upload(
    syncId: string,
    contacts: readonly UploadableContact[],
    syncMode: SyncMode = 'manual',
    confirmUser?: ConfirmUser,
  ): Promise<void> {
    const url = `/synchronization/${pathSegment(syncId)}/contacts?syncMode=${syncMode}`;
    // `index` counts from 0 and the logs from 1. Each batch logs its own failure, even after
    // another has already made `upload` reject.
    const sendBatch = (batch: UploadableContact[], index: number) =>
      logFailure(
        async () => {
          Logger.log('Logger', `Sending contact batch ${index + 1} for ID ${syncId}. Sync mode: ${syncMode}`);
          const response = await request({
            method: 'POST',
            url,
            traces: REQUEST_TRACES.UPLOAD_CONTACTS,
            payload: { contacts: batch },
            timeoutMs: timeLimits.upload,
            confirmUser,
          });
          // The error carries only the status; the service's own message may quote a number and is
          // redacted in `request`.
          if (!response.ok) throw new Error(`Error sending contacts batch! Status: ${response.status}`);
        },
        `Could not send contacts batch ${index + 1}: `,
      );
    // A failure doesn't call back the other batches, which may still arrive. Without contacts
    // there are no batches, and this resolves without a request.
    await Promise.all(chunk(contacts, BATCH_SIZE).map(sendBatch));
  },

  /** Undefined for a state that the app doesn't know. */
  getSyncStatus: (syncId: string): Promise<ContactsSyncState | undefined> =>
    logFailure(async () => {
      // A refusal rejects, which sets it apart from an unknown state, which resolves to undefined.
      const body = await fetchBody({
        method: 'GET',
        url: `/synchronization/${pathSegment(syncId)}`,
        traces: REQUEST_TRACES.GET_SYNC_STATUS,
      });
      const state = memberOf(ContactsSyncState, fieldOf(body, 'state'));
      Logger.log('Logger', `Obtained sync state for syncID ${syncId} -> ${state}`);
      return state;
    }),

  recommendations: () => fetchPeople('/recommendations', REQUEST_TRACES.GET_RECOMMENDATIONS),
  fetchFollowers: () => fetchPeople('/relationships/follow/in', REQUEST_TRACES.FETCH_FOLLOWERS),
  fetchFollowing: () => fetchPeople('/relationships/follow/out', REQUEST_TRACES.FETCH_FOLLOWING),

  // In these four, `out` is the user's follow of somebody and `in` is somebody's follow of the
  // user. PUT requests or accepts it, DELETE ends it.
  requestFollow: (userId: string) => changeFollow('PUT', 'out', userId, REQUEST_TRACES.REQUEST_FOLLOW),
  /** Also withdraws a pending request. */
  unfollow: (userId: string) => changeFollow('DELETE', 'out', userId, REQUEST_TRACES.UNFOLLOW),
  acceptFollow: (userId: string) => changeFollow('PUT', 'in', userId, REQUEST_TRACES.ACCEPT_FOLLOW),
  /** Also removes a follower. */
  declineFollowRequest: (userId: string) =>
    changeFollow('DELETE', 'in', userId, REQUEST_TRACES.DECLINE_FOLLOW),

  /** Sends a follow request to every suggested contact. */
  followAll: (): Promise<void> =>
    logFailure(async () => {
      // Unlike the single follow changes, a lost response rejects here without a look at the
      // lists.
      await fetchBody({ method: 'POST', url: '/contacts/follow-all', traces: REQUEST_TRACES.FOLLOW_ALL });
    }, 'Error following all: '),
};

async function logFailure<Result>(operation: () => Promise<Result>, prefix = 'Error hitting backend: ') {
  try {
    // Without this `await`, a rejection would pass by the `catch` unlogged.
    return await operation();
  } catch (error) {
    Logger.log('Logger', prefix + getLoggableMessage(error));
    // The same error goes on, so callers can still test its class or status.
    throw error;
  }
}

async function fetchBody(details: SocialGraphRequest): Promise<unknown> {
  const response = await request(details);
  if (!response.ok) throw new RequestError(response.status, `Error! status: ${response.status}`);
  return response.body;
}

const fieldOf = (body: unknown, name: string) => asRecord<Record<string, unknown>>(body)?.[name];

/**
 * Compares strictly, so "finished" doesn't match `FINISHED` and gives undefined.
 */
const memberOf = <Member>(table: Record<string, Member>, value: unknown) =>
  Object.values(table).find(member => member === value);

/**
 * The list is read inside `logFailure`, so an unreadable one is logged like a failed request.
 */
const fetchPeople = (url: string, traces: RequestTraces) =>
  logFailure(async () => readUserRelationships(await fetchBody({ method: 'GET', url, traces })));

const changeFollow = (method: HttpMethod, side: 'in' | 'out', userId: string, traces: RequestTraces) =>
  logFailure(() =>
    confirmWrite(
      () => fetchBody({ method, url: `/relationships/follow/${side}/${pathSegment(userId)}`, traces }),
      () => wasFollowChanged(method, side, userId),
    ),
  );

/**
 * Tells from a fresh list whether a change took effect. If the response to an `unfollow` is lost,
 * the person's absence from the following list proves that it was made.
 */
async function wasFollowChanged(method: HttpMethod, side: 'in' | 'out', userId: string) {
  const { fetchFollowers, fetchFollowing } = SocialGraphHttpClient;
  const people = await (side === 'in' ? fetchFollowers() : fetchFollowing());
  // The list reader turns numeric ids into text, so a strict comparison with `userId` works.
  const person = people.find(({ user }) => user.id === userId);
  // For a new follow, being listed is enough, even while it is pending. An accepted one needs
  // `isPending` to be exactly false.
  if (method === 'DELETE') return !person;
  // Whoever has asked to follow the user is listed before they are accepted.
  return side === 'in' ? person?.relationship.in?.isPending === false : person !== undefined;
}
