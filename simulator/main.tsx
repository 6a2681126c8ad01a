import { setWasmUrl } from '@lottiefiles/dotlottie-react';
import animationPlayer from '@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm?url';
import { createRoot } from 'react-dom/client';
import { askUser } from './device/alert';
import { device } from './device/Device';
import { enableMouseSwipes } from './device/enableMouseSwipes';
import { holdPressedElement } from './device/holdPressedElement';
import { phonePlatform } from './device/phone';
import './fonts/faces';
import { host } from './host';
import { launch } from './phone/launch';
import { phoneFetch } from './phone/phoneFetch';
import { Simulator } from './Simulator';
import { resume } from './session';

const {
  gallery,
  phone,
  platform: _,
  root,
  ...props
} = Object.fromEntries(new URLSearchParams(location.search));
const page = createRoot(document.getElementById('root') as HTMLElement);

if (gallery !== undefined) showGallery();
else if (phone === 'idle') globalThis.idlePhone = showIdlePhone();
else if (phone === undefined && innerWidth >= 800) showWorkbench();
else showPhone();

async function showGallery() {
  await startPhone();
  const { Gallery } = await import('./gallery/Gallery');
  page.render(<Gallery />);
}

/** A wide window has room for the controls; the phone then gets a page of its own, for its size and its dialogs. */
async function showWorkbench() {
  const { Workbench } = await import('./workbench/Workbench');
  page.render(<Workbench />);
}

async function showPhone() {
  await startPhone();
  await launch(page, { root, props });
}

async function showIdlePhone() {
  await startPhone();
  return { launch: launch.bind(null, page) };
}

/** Puts the device, the host and the services in place before any of the app's code is loaded. */
async function startPhone() {
  document.documentElement.dataset.platform = phonePlatform;
  globalThis.simulatedDevice = device;
  globalThis.fetch = phoneFetch(globalThis.fetch);
  enableMouseSwipes();
  holdPressedElement();
  // Left to itself, the player would load it from a public server.
  setWasmUrl(animationPlayer);
  globalThis.simulator = new Simulator();
  host.present = async (title, details) => void (await askUser(title, details, ['Done']));
  host.requestNotifications = async () => (await device.permissions.request('notifications')) === 'granted';
  host.mayReadContacts = () =>
    ['granted', 'limited'].includes(device.settings.permissions.contacts ?? 'denied');
  host.install();
  await resume(globalThis.simulator);
}
