import type { AlertButton } from 'react-native';
import { watched } from './watched';

interface ShownAlert {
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

/** Shows what was handed to the system, and answers with the button that the user presses. */
export function askUser(title: string, details: object, answers: [string, ...string[]]): Promise<string> {
  return new Promise(resolve =>
    shownAlert.set({
      title,
      message: JSON.stringify(details, null, 1),
      buttons: answers.map(text => ({ text, onPress: () => resolve(text) })),
    }),
  );
}
