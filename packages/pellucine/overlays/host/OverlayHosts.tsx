import type { ReactNode } from 'react';
import { ToastHost } from '../toast/ToastHost';
import { LayerHost } from './LayerHost';

/**
 * What every `ThemeProvider` wraps its subtree in: a host for its toasts and, above that, the place for layers.
 * Both stand beside the children, absolutely placed, so that the subtree keeps its layout.
 */
export function OverlayHosts({ children }: { children: ReactNode }) {
  return (
    <LayerHost>
      <ToastHost>{children}</ToastHost>
    </LayerHost>
  );
}
