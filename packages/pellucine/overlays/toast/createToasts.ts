import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface ToastOptions {
  /** A toast that is on the screen under this id gives its place to the new one. */
  id?: string;
  placement?: 'top' | 'bottom' | `${'top' | 'bottom'} ${'left' | 'right'}`;
  /** In milliseconds. */
  duration?: number;
  /** Keeps the toast above the keyboard. */
  avoidKeyboard?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** The toast has a control of its own. Any other lets touches through to the screen. */
  hasControl?: boolean;
  render: (toast: { id: string }) => ReactNode;
}

export interface ShownToast extends ToastOptions {
  id: string;
  placement: NonNullable<ToastOptions['placement']>;
  isLeaving: boolean;
}

export type Toasts = ReturnType<typeof createToasts>;

/** The toasts of one host. Each closes after its duration, or when it is told to. */
export function createToasts() {
  let shown: readonly ShownToast[] = [];
  const timers = new Map<string, ReturnType<typeof setTimeout>>();
  const listeners = new Set<() => void>();
  const footers = new Set<{ height: number }>();

  function update(next: readonly ShownToast[]) {
    shown = next;
    tellListeners();
  }

  function tellListeners() {
    for (const listener of [...listeners]) listener();
  }

  function stopTimer(id: string) {
    clearTimeout(timers.get(id));
    timers.delete(id);
  }

  function close(id: string) {
    stopTimer(id);
    update(shown.map(toast => (toast.id === id ? { ...toast, isLeaving: true } : toast)));
  }

  return {
    /** Returns the toast's id. */
    show({ id = nextId(), placement = 'bottom', duration = 5000, ...options }: ToastOptions) {
      stopTimer(id);
      timers.set(
        id,
        setTimeout(() => close(id), duration),
      );
      const toast = { ...options, id, placement, isLeaving: false };
      const isThere = shown.some(other => other.id === id);
      update(isThere ? shown.map(other => (other.id === id ? toast : other)) : [...shown, toast]);
      return id;
    },
    close,
    closeAll() {
      for (const { id } of shown) close(id);
    },
    isActive: (id: string) => shown.some(toast => toast.id === id && !toast.isLeaving),

    shown: () => shown,
    /** Drops a toast that has moved out. */
    drop(id: string) {
      update(shown.filter(toast => toast.id !== id || !toast.isLeaving));
    },
    /** The space that the screen's fixed buttons take above the safe area's lower edge. */
    footerHeight: () => Math.max(0, ...[...footers].map(footer => footer.height)),
    /** Keeps the toasts at the bottom above a footer, until the returned function is called. */
    addFooter(height: number) {
      const footer = { height };
      footers.add(footer);
      tellListeners();
      return () => {
        footers.delete(footer);
        tellListeners();
      };
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    stopTimers() {
      for (const id of [...timers.keys()]) stopTimer(id);
    },
  };
}

let count = 0;
const nextId = () => String(++count);
