/** A service's host in an environment. Throws where it has none, unless there is a default. */
export function hostForEnvironment(
  hosts: Partial<Record<string, string>>,
  environmentName: string,
  defaultHost?: string,
): string {
  const host = Object.hasOwn(hosts, environmentName) ? hosts[environmentName] : defaultHost;
  if (!host) throw new Error(`Unknown environment: ${environmentName}`);
  return host;
}
