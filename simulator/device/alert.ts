import type { AlertButton } from 'react-native';
import { watched } from './watched';

export interface ShownAlert {
  title: string;
  message?: string;
  buttons: AlertButton[];
}

export const shownAlert = watched<ShownAlert | null>(null);

/** The system's own dialog, drawn by the phone. */
export const Alert = {
  alert(title: string, message?: string, buttons: AlertButton[] = [{ text: 'OK' }]) {
    shownAlert.set({ title, message, buttons });
  },
};
