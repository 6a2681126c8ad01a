import { createRoot } from 'react-dom/client';
import { device } from './device/Device';
import { phonePlatform } from './device/phone';
import { host } from './host';
import { phoneFetch } from './phone/phoneFetch';

document.documentElement.dataset.platform = phonePlatform;
globalThis.simulatedDevice = device;
globalThis.fetch = phoneFetch(globalThis.fetch);
host.install();
start();

async function start() {
  const root = createRoot(document.getElementById('root') as HTMLElement);
  const {
    gallery,
    root: alone,
    platform: _,
    ...props
  } = Object.fromEntries(new URLSearchParams(location.search));
  if (gallery !== undefined) {
    const { Gallery } = await import('./gallery/Gallery');
    root.render(<Gallery />);
    return;
  }
  await import('app');
  if (alone) host.navigation.startAlone(alone, props);
  else host.navigation.start();
  const { Phone } = await import('./phone/Phone');
  root.render(<Phone />);
}
