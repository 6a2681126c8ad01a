import type { OrderType } from '../orders/orderTypes';

/** A saved copy of an order, as far as its key tells. */
export interface Copy {
  key: string;
  orderId: string;
  /** What it was saved for: the order's details, or the list that the order came in. */
  kind: 'details' | OrderType;
}

export const getStoreKey = (orderId: string) => `Tickets.Order.${orderId}`;

export const getStoreKeyWithType = (orderId: string, orderType: OrderType) => `order_${orderType}_${orderId}`;

/** Leaves out the keys of everything else that the phone has stored. */
export const parseKeys = (keys: readonly string[]): Copy[] =>
  keys.flatMap(key => {
    const [, list, orderId] = COPY_KEY.exec(key) ?? [];
    return orderId ? { key, orderId, kind: (list as OrderType | undefined) ?? 'details' } : [];
  });

const COPY_KEY = /(?:^Tickets\.Order\.|order_(past|upcoming)_)(.+)/;

export const ofKind = (copies: readonly Copy[], kind: Copy['kind']) =>
  copies.filter(copy => copy.kind === kind);

export const idsOf = (copies: readonly Copy[]) => new Set(copies.map(({ orderId }) => orderId));

export const withIds = (copies: readonly Copy[], ids: ReadonlySet<string>) =>
  copies.filter(({ orderId }) => ids.has(orderId));

export const withoutIds = (copies: readonly Copy[], ids: ReadonlySet<string>) =>
  copies.filter(({ orderId }) => !ids.has(orderId));
