import { type Mutation, type Query, QueryClient, type QueryClientConfig } from '@tanstack/react-query';
import { network } from '../device/network';
import { TimeoutError } from '../timeLimits/withTimeLimit';
import { onSessionChange } from './accountScope';

interface AccountQueryClientConfig extends QueryClientConfig {
  /** How often a failed query is sent again. */
  retries?: number;
}

/**
 * A query cache that no user shares with the next: it is emptied whenever somebody signs in or out. Running queries
 * are cancelled and active ones refetched. A query with `meta: { isPublic: true }` is the same for everybody, and stays.
 * Create one per feature, at module level.
 */
export function createAccountQueryClient({
  retries = 3,
  defaultOptions,
  ...config
}: AccountQueryClientConfig = {}): QueryClient {
  const client = new QueryClient({
    ...config,
    defaultOptions: {
      ...defaultOptions,
      // The host may reach the platform, or have a cached response, while the phone reports being offline.
      queries: {
        networkMode: 'always',
        // After a timeout the user has waited long enough, and without a network a retry waits for its return.
        retry: (failures, error) =>
          failures < retries && !(error instanceof TimeoutError) && network.status().isConnected !== false,
        // See `useRefreshQueriesOnReturn`.
        refetchOnWindowFocus: isOld,
        refetchOnReconnect: hasFailed,
        ...defaultOptions?.queries,
      },
      mutations: { networkMode: 'always', ...defaultOptions?.mutations },
    },
  });
  const mutations = client.getMutationCache();
  const ofFormerUser = new WeakSet<Mutation>();

  onSessionChange(() => {
    for (const mutation of mutations.getAll()) {
      const { status, isPaused } = mutation.state;
      // One that still waits for another of its scope would be sent in the next user's name.
      if (status === 'pending' && !isPaused) ofFormerUser.add(mutation);
      else mutations.remove(mutation);
    }
    empty(client);
  });
  mutations.subscribe(({ mutation }) => {
    if (!mutation || mutation.state.status === 'pending' || !ofFormerUser.delete(mutation)) return;
    mutations.remove(mutation);
    // Its callbacks have run by now, and may have written the former user's data back.
    empty(client);
  });
  return client;
}

const MINUTE = 60_000;

/** By the clock: the library's timers have slept while the app was out of sight. */
const isOld = ({ state }: Query) => Date.now() - state.dataUpdatedAt >= MINUTE;

const hasFailed = ({ state }: Query) => state.status === 'error';

function empty(client: QueryClient) {
  for (const query of client.getQueryCache().getAll()) {
    if (!query.meta?.isPublic) query.reset();
  }
  // A tick later the screens have the new auth state, and have disabled the queries that need a user.
  setTimeout(() => {
    client.refetchQueries(
      { type: 'active', predicate: query => query.state.status === 'pending' },
      { cancelRefetch: false },
    );
  });
}
