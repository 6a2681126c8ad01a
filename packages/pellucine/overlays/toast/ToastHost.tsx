import { createContext, type ReactNode, useContext, useEffect, useState, useSyncExternalStore } from 'react';
import { createToasts, type Toasts } from './createToasts';
import { ToastStacks } from './ToastStacks';

const ToastContext = createContext<Toasts | null>(null);
const mounted = new Set<Toasts>();

/** Shows the toasts of its subtree above it. */
export function ToastHost({ children }: { children: ReactNode }) {
  const [toasts] = useState(createToasts);
  const shown = useSyncExternalStore(toasts.subscribe, toasts.shown);
  const footerHeight = useSyncExternalStore(toasts.subscribe, toasts.footerHeight);
  useEffect(() => {
    mounted.add(toasts);
    return () => {
      mounted.delete(toasts);
      toasts.stopTimers();
    };
  }, [toasts]);

  return (
    <ToastContext value={toasts}>
      {children}
      {shown.length > 0 && <ToastStacks shown={shown} footerHeight={footerHeight} onGone={toasts.drop} />}
    </ToastContext>
  );
}

/** In every mounted host, whichever root it belongs to. */
export function closeAllToasts() {
  for (const toasts of mounted) toasts.closeAll();
}

/** Shows and closes toasts in the host of the nearest `ThemeProvider`. */
export function useToast() {
  // With `use` alone, the React Compiler doesn't take this for a hook, and `isMounted` is new at each render.
  const toasts = useContext(ToastContext);
  if (!toasts) throw new Error('useToast must be used within a ThemeProvider');
  const { show, close, closeAll, isActive } = toasts;
  /** False once the host's root has been closed. */
  const isMounted = () => mounted.has(toasts);
  return { show, close, closeAll, isActive, isMounted };
}

/** Keeps toasts above fixed buttons of this height, at the lower edge of the safe area. */
export function useToastFooter(height: number) {
  const toasts = useContext(ToastContext);
  useEffect(() => (height > 0 ? toasts?.addFooter(height) : undefined), [toasts, height]);
}
