export { SavedEventsModule } from './SavedEventsModule';
