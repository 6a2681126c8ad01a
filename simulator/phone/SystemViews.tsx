/*
 * Draws the keyboard, an alert and another app from three stores that live outside React. Each
 * view subscribes to its own store, so a change in one doesn't render the others, and each draws
 * nothing while its store is at rest. The buttons write back to the stores or call the device
 * code, which makes the view disappear.
 */
import { useSyncExternalStore } from 'react';
import { shownAlert } from '../device/alert';
import { KEYBOARD_HEIGHT, keyboardShown } from '../device/keyboard';
import { openedOutside, returnToApp } from '../device/linking';

/** What the phone's system puts over the app. */
export function SystemViews() {
  return (
    <>
      <Keyboard />
      <SystemAlert />
      <OtherApp />
    </>
  );
}

function Keyboard() {
  const shown = useSyncExternalStore(keyboardShown.subscribe, keyboardShown.get);
  return shown && <div className="keyboard" style={{ height: KEYBOARD_HEIGHT }} />;
}

function SystemAlert() {
  const alert = useSyncExternalStore(shownAlert.subscribe, shownAlert.get);
  if (!alert) return null;
  return (
    <div className="system-alert" role="alertdialog" aria-label={alert.title}>
      <h1>{alert.title}</h1>
      {alert.image && <img src={alert.image} alt="Shared file" />}
      <p>{alert.message}</p>
      {alert.buttons.map(({ text, onPress }) => (
        <button
          key={text}
          type="button"
          onClick={() => {
            // The alert is cleared before the handler runs. In the other order, an alert that the
            // handler itself opens would be wiped at once.
            shownAlert.set(null);
            onPress?.();
          }}
        >
          {text}
        </button>
      ))}
    </div>
  );
}

function OtherApp() {
  const address = useSyncExternalStore(openedOutside.subscribe, openedOutside.get);
  // Only null means that the app is in front; an empty address would still show the other app.
  if (address === null) return null;
  return (
    <section className="native-screen other-app" aria-label="Another app">
      <h1>Another app</h1>
      <p>{address}</p>
      <button type="button" onClick={returnToApp}>
        Back to the app
      </button>
    </section>
  );
}
