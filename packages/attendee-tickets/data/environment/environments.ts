import { settings } from 'attendee-common/settings';

/** The environments that have a web host. */
export const ENVIRONMENTS = { dev: 'dev', qa: 'qa', stag: 'stag', prod: 'prod' } as const;

export type Environment = keyof typeof ENVIRONMENTS;

/** The maker's web host: scheme and name, without a slash at the end. */
export const getQuorviaBaseUrl = (environmentName: string): string =>
  settings.webHosts[mapEnvironmentToValid(environmentName)];

/** A build whose environment we don't know speaks to the real services, like one that can't tell it. */
export const mapEnvironmentToValid = (environmentName: string): Environment =>
  Object.values(ENVIRONMENTS).find(name => name === environmentName) ?? ENVIRONMENTS.prod;
