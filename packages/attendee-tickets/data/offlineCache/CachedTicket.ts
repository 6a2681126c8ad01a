import type { ClientOrder } from '../orders/ClientOrder';
import { readSavedOrder } from '../orders/readClientOrder';
import { SCHEMA_VERSION } from './cacheKeys';

export interface CacheMetadata {
  schemaVersion: number;
  /** Both in milliseconds since 1970. */
  createdAt: number;
  lastValidatedAt: number;
}

export const CacheMetadataFactory = {
  create(): CacheMetadata {
    const now = Date.now();
    return { schemaVersion: SCHEMA_VERSION, createdAt: now, lastValidatedAt: now };
  },
};

/** An order as it lies in the store. */
export class CachedTicket {
  constructor(
    readonly metadata: CacheMetadata,
    readonly payload: ClientOrder,
  ) {}

  /** Null for what is damaged, incomplete or of another schema version: it counts as not there. */
  static fromJSON(text: string): CachedTicket | null {
    try {
      const { metadata, payload } = JSON.parse(text);
      return metadata?.schemaVersion === SCHEMA_VERSION
        ? new CachedTicket(metadata, readSavedOrder(payload))
        : null;
    } catch {
      return null;
    }
  }

  toJSON(): string {
    return JSON.stringify({ metadata: this.metadata, payload: this.payload });
  }
}
