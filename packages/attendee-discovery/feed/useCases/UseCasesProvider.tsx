import { createContext, type ReactNode, use, useState, useSyncExternalStore } from 'react';
import { type UseCasesState, UseCasesStore } from './UseCasesStore';

export const UseCasesContext = createContext<UseCasesStore | undefined>(undefined);

export function UseCasesProvider({ children }: { children: ReactNode }) {
  const [store] = useState(() => new UseCasesStore());
  return <UseCasesContext value={store}>{children}</UseCasesContext>;
}

/** The state and its operations. It re-renders on every change, also of scroll depth: rows use `useUseCaseParams`. */
export function useUseCases() {
  const store = useUseCasesStore();
  return { ...store, ...useSyncExternalStore(store.subscribe, store.getState) };
}

/** For handlers and engines, which read the state when they run. */
export function useUseCasesStore(): UseCasesStore {
  const store = use(UseCasesContext);
  if (!store) throw new Error('useUseCases must be used within a UseCasesProvider');
  return store;
}

export function useUseCasesEnabled() {
  const store = useUseCasesStore();
  return useSyncExternalStore(store.subscribe, () => store.getState().useCasesEnabled === true);
}

/** What the feed's analytics say about the chosen tab; undefined while use cases are off. */
export function useUseCaseParams() {
  const store = useUseCasesStore();
  // As text, which stays the same while none of them changes.
  const params = useSyncExternalStore(store.subscribe, () =>
    JSON.stringify(getUseCaseParams(store.getState())),
  );
  return params === undefined ? undefined : (JSON.parse(params) as ReturnType<typeof getUseCaseParams>);
}

export function getUseCaseParams(state: UseCasesState) {
  if (!state.useCasesEnabled) return undefined;
  return {
    useCase: state.activeUseCase,
    activeUseCaseIndex: String(state.activeUseCaseIndex),
    useCaseVariantId: String(state.useCaseVariantId),
  };
}
