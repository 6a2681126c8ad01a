import { createRoot } from 'react-dom/client';
import { host } from './host';

host.install();
start();

async function start() {
  const root = createRoot(document.getElementById('root') as HTMLElement);
  if (new URLSearchParams(location.search).has('gallery')) {
    const { Gallery } = await import('./gallery/Gallery');
    root.render(<Gallery />);
    return;
  }
  await import('app');
  root.render(<p>The simulated phone</p>);
}
