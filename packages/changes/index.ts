export { Changes } from './Changes';
export { IntegrableChanges } from './IntegrableChanges';
export type { IntegrableChangesProps } from './IntegrableChangesProps';
