export { NotificationPreferencesModule } from './notifications/preferences/NotificationPreferencesModule';
export { ProfileModule } from './ProfileModule';
