export * from './HostContract';
export * from './HostEventSubscribers';
export * from './hostModules';
export * from './NavigationEvent';
