import { matchRoute, segmentsOf } from './paths';

export type Fault = 'network' | 'hang' | { status: number } | { statusCode: number };

interface SetFault {
  fault: Fault;
  cleared: Promise<void>;
  clear(): void;
}

/**
 * Endpoints that were told to fail. "GET /orders" covers GET requests to that path and to every path below it,
 * on whichever host; ":name" stands for any one segment; the longest path wins.
 */
export class Faults {
  private faults = new Map<string, SetFault>();

  /** A request that met "hang" is answered once its fault is cleared. */
  set(endpoint: string, fault: Fault) {
    this.clear(endpoint);
    let clear = () => {};
    const cleared = new Promise<void>(resolve => {
      clear = resolve;
    });
    this.faults.set(endpoint, { fault, cleared, clear });
  }

  clear(endpoint?: string) {
    const endpoints = endpoint === undefined ? [...this.faults.keys()] : [endpoint];
    for (const each of endpoints) {
      this.faults.get(each)?.clear();
      this.faults.delete(each);
    }
  }

  /** Clears without answering what hangs: nothing of an earlier run reaches the next. */
  forget() {
    this.faults.clear();
  }

  /** Each fault by its endpoint. */
  get all(): Record<string, Fault> {
    return Object.fromEntries([...this.faults].map(([endpoint, { fault }]) => [endpoint, fault]));
  }

  find(method: string, path: string): SetFault | undefined {
    return [...this.faults]
      .filter(([endpoint]) => matchRoute(endpoint, method, path, true))
      .sort(([a], [b]) => segmentsOf(b).length - segmentsOf(a).length)[0]?.[1];
  }
}
