import { host } from 'simulator/host';

beforeEach(() => host.reset());
