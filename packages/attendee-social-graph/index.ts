export { useBackgroundContactsSync } from './contactSync/useBackgroundContactsSync';
export { SocialGraphModule } from './SocialGraphModule';
