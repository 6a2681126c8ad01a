import type { AlertButton } from 'react-native';
import { phonePlatform } from './phone';
import { watched } from './watched';

interface ShownAlert {
  title: string;
  message?: string;
  /** The URL of an image to show above the message. */
  image?: string;
  buttons: AlertButton[];
}

export const shownAlert = watched<ShownAlert | null>(null);

/** The system's own dialog, drawn by the phone. */
export const Alert = {
  alert(title: string, message?: string, buttons: AlertButton[] = [{ text: 'OK' }]) {
    // Android has room for three, and leaves out the rest.
    shownAlert.set({ title, message, buttons: phonePlatform === 'android' ? buttons.slice(0, 3) : buttons });
  },
};

/** Shows what was handed to the system, and answers with the button that the user presses. */
export function askUser(
  title: string,
  details: object,
  answers: [string, ...string[]],
  image?: string,
): Promise<string> {
  return new Promise(resolve =>
    shownAlert.set({
      title,
      image,
      message: JSON.stringify(details, null, 1),
      buttons: answers.map(text => ({ text, onPress: () => resolve(text) })),
    }),
  );
}
