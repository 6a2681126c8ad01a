import { answerInTime, EnvironmentModule, type NetworkStatus, useNetworkStatus } from 'attendee-common';
import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { ENVIRONMENTS, type Environment, mapEnvironmentToValid } from '../environment/environments';

interface TicketsConfig {
  environment: Environment;
  netInfo: NetworkStatus;
}

const TicketsConfigContext = createContext<TicketsConfig | undefined>(undefined);

/**
 * Shows nothing until the host has named the environment: no screen below has to do without it. Saved tickets don't need the
 * name, so a slow host is waited for only briefly.
 */
export function TicketsConfigProvider({ children }: { children: ReactNode }) {
  const netInfo = useNetworkStatus();
  const [environment, setEnvironment] = useState<Environment>();
  useEffect(() => {
    readEnvironment(setEnvironment).then(setEnvironment);
  }, []);

  if (!environment) return null;
  return <TicketsConfigContext value={{ environment, netInfo }}>{children}</TicketsConfigContext>;
}

export function useTicketsConfig(): TicketsConfig {
  const config = useContext(TicketsConfigContext);
  if (!config) throw new Error('useTicketsConfig must be used within a TicketsConfigProvider');
  return config;
}

export function useEnvironment() {
  const { environment } = useTicketsConfig();
  return { environment };
}

async function readEnvironment(onLate: (environment: Environment) => void): Promise<Environment> {
  try {
    return await answerInTime(EnvironmentModule.environmentName().then(mapEnvironmentToValid), onLate);
  } catch (error) {
    console.error('[TicketsConfig] Failed to initialize environment:', error);
    return ENVIRONMENTS.prod;
  }
}
