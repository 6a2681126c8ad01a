import { Listeners } from 'attendee-common';

/** The state of an engine, in the form that `useSyncExternalStore` reads. */
export abstract class Store<State> {
  private readonly listeners = new Listeners();

  constructor(protected state: State) {}

  getState = () => this.state;

  subscribe = this.listeners.subscribe;

  protected update(changes: Partial<State>) {
    this.setState({ ...this.state, ...changes });
  }

  protected setState(state: State) {
    this.state = state;
    this.listeners.notify();
  }
}
