import type { ReactNode } from 'react';
import { LayerHost } from './overlays/host/LayerHost';
import { ToastHost } from './overlays/toast/ToastHost';
import { config as pellucine, type ThemeConfig } from './theme/config';
import { ThemeContext } from './theme/ThemeContext';

/**
 * Gives the components below it their theme, and hosts for their overlays and toasts. The hosts stand beside the
 * children, absolutely placed, so that the subtree keeps its layout.
 */
export function ThemeProvider({
  children,
  config = pellucine,
}: {
  children?: ReactNode;
  config?: ThemeConfig;
}) {
  return (
    <ThemeContext value={config}>
      <LayerHost>
        <ToastHost>{children}</ToastHost>
      </LayerHost>
    </ThemeContext>
  );
}
