import { type Mutation, QueryClient, type QueryClientConfig } from '@tanstack/react-query';
import { onSessionChange } from './accountScope';

/**
 * A query cache that no user shares with the next: it is emptied whenever somebody signs in or out. What runs is
 * cancelled, and what the screen shows is asked for anew. Make one for a feature, where the module loads.
 */
export function createAccountQueryClient({ defaultOptions, ...config }: QueryClientConfig = {}): QueryClient {
  const client = new QueryClient({
    ...config,
    defaultOptions: {
      ...defaultOptions,
      // The host may reach the platform, or know the answer, when the phone calls itself offline.
      queries: { networkMode: 'always', ...defaultOptions?.queries },
      mutations: { networkMode: 'always', ...defaultOptions?.mutations },
    },
  });
  const mutations = client.getMutationCache();
  const ofFormerUser = new WeakSet<Mutation>();

  onSessionChange(() => {
    for (const mutation of mutations.getAll()) {
      if (mutation.state.status === 'pending') ofFormerUser.add(mutation);
    }
    empty(client);
  });
  mutations.subscribe(({ mutation }) => {
    // Its callbacks have run by now, and may have put back what they knew of the former user.
    if (mutation && mutation.state.status !== 'pending' && ofFormerUser.delete(mutation)) empty(client);
  });
  return client;
}

function empty(client: QueryClient) {
  for (const query of client.getQueryCache().getAll()) query.reset();
  // A turn later the screens know who is there, and have switched off what needs a user.
  setTimeout(() => {
    client.refetchQueries(
      { type: 'active', predicate: query => query.state.status === 'pending' },
      { cancelRefetch: false },
    );
  });
}
