export { GuidesModule } from './GuidesModule';
