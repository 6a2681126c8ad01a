import type { ReactNode } from 'react';
import { LayerHost } from './LayerHost';

/**
 * What every `ThemeProvider` wraps its subtree in: the place for layers, and each further host that a provider
 * serves its own subtree with. Those stand beside the children, absolutely placed, so that the subtree keeps its
 * layout; in a browser they also stay within reach while a layer is open, since they come after its place.
 */
export function OverlayHosts({ children }: { children: ReactNode }) {
  return <LayerHost>{children}</LayerHost>;
}
