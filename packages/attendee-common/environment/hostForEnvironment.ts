/** The service's host in an environment. A service may be missing in some of them. */
export function hostForEnvironment(hosts: Partial<Record<string, string>>, environmentName: string): string {
  const host = Object.hasOwn(hosts, environmentName) ? hosts[environmentName] : undefined;
  if (!host) throw new Error(`Unknown environment: ${environmentName}`);
  return host;
}
