import type { ReactNode } from 'react';
import { OverlayHosts } from './overlays/host/OverlayHosts';
import { config as pellucine, type ThemeConfig } from './theme/config';
import { ThemeContext } from './theme/ThemeContext';

/** Dresses what is below it, and gives it a place of its own for overlays and toasts. */
export function ThemeProvider({
  children,
  config = pellucine,
}: {
  children?: ReactNode;
  config?: ThemeConfig;
}) {
  return (
    <ThemeContext value={config}>
      <OverlayHosts>{children}</OverlayHosts>
    </ThemeContext>
  );
}
