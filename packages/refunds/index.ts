export { Refunds } from './Refunds';
