export { SocialGraphModule } from './SocialGraphModule';
