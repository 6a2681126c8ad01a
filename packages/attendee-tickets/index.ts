export { TicketsModule } from './TicketsModule';
