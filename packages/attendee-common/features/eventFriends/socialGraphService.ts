import { createServiceClient, JSON_CONTENT_TYPE } from '../../requests/createServiceClient';
import { settings } from '../../settings';

const { dev, qa, prod } = settings.webHosts;

/** The social graph runs behind the web site, in every environment but staging. */
export const socialGraphService = createServiceClient({
  hosts: { dev, qa, prod },
  basePath: '/socialgraph/api/v1',
  headers: JSON_CONTENT_TYPE,
});

export const getSocialGraphBaseUrl = (): Promise<string> => socialGraphService.baseUrl();
