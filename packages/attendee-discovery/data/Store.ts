/** The state of an engine, in the form that `useSyncExternalStore` reads. */
export abstract class Store<State> {
  private readonly listeners = new Set<() => void>();

  constructor(protected state: State) {}

  getState = () => this.state;

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  protected update(changes: Partial<State>) {
    this.setState({ ...this.state, ...changes });
  }

  protected setState(state: State) {
    this.state = state;
    for (const listener of [...this.listeners]) listener();
  }
}
