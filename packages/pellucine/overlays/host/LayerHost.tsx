import type { ReactNode } from 'react';

/** Phones open layers in windows of their own; only a browser needs a place for them. */
export function LayerHost({ children }: { children: ReactNode }) {
  return children;
}
