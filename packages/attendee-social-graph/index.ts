export { useBackgroundContactsSync } from './contactSync/useBackgroundContactsSync';
export { NewFollowerAlert } from './feedAlerts/NewFollowerAlert';
export { SocialGraphAlerts } from './feedAlerts/SocialGraphAlerts';
export { SyncingContactsAlert } from './feedAlerts/SyncingContactsAlert';
export type { Friend } from './friendCard/Friend';
export { FriendCard } from './friendCard/FriendCard';
export { SocialGraphModule } from './SocialGraphModule';
