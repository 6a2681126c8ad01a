export { ProfileModule } from './ProfileModule';
