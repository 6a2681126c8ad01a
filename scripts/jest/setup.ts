import { host } from 'simulator/host';

host.install();
