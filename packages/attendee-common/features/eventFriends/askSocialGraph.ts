import { Authentication } from '../../authentication/Authentication';
import { EnvironmentModule } from '../../environment/EnvironmentModule';
import { hostForEnvironment } from '../../environment/hostForEnvironment';
import { fetchJson } from '../../requests/fetchJson';
import { settings } from '../../settings';

/** Reads from the social graph, as the signed-in user. */
export async function askSocialGraph(path: string): Promise<unknown> {
  const address = (await getSocialGraphBaseUrl()) + path;
  const token = await Authentication.getAuthenticationToken();
  return fetchJson(address, { token, headers: { 'Content-Type': 'application/json' } });
}

/** The social graph lives behind the maker's web site, but not in every environment. */
export async function getSocialGraphBaseUrl(): Promise<string> {
  const { dev, qa, prod } = settings.webHosts;
  const host = hostForEnvironment({ dev, qa, prod }, await EnvironmentModule.environmentName());
  return `${host}/socialgraph/api/v1`;
}
