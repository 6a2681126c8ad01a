export { useBackgroundContactsSync } from './contactSync/useBackgroundContactsSync';
export { type Relationship, RelationshipType, type UserRelationship } from './data/client/Relationship';
export { readRelationship, readUserRelationships } from './data/client/readUserRelationships';
export { NewFollowerAlert } from './feedAlerts/NewFollowerAlert';
export { SocialGraphAlerts } from './feedAlerts/SocialGraphAlerts';
export { SyncingContactsAlert } from './feedAlerts/SyncingContactsAlert';
export type { Friend } from './friendCard/Friend';
export { FriendCard } from './friendCard/FriendCard';
export { SocialGraphModule } from './SocialGraphModule';
