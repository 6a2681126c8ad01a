export { OrganizerProfileModule } from './OrganizerProfileModule';
