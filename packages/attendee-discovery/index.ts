export { DiscoveryModule } from './DiscoveryModule';
