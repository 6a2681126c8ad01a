export { Changes } from './Changes';
export type { IntegrableChangesProps } from './IntegrableChangesProps';
