import {
  Authentication,
  deviceInfo,
  EnvironmentModule,
  hostForEnvironment,
  type QVLocation,
} from 'attendee-common';
import { settings } from 'attendee-common/settings';
import { createChatSession } from './createChatSession';
import { SearchMobileBFFClient } from './SearchMobileBFFClient';

/** A chat with the service, on behalf of the user or guest who opened it. */
export interface Chat {
  client: SearchMobileBFFClient;
  id: string;
  /** Where the service looks for events. */
  location: QVLocation | null;
}

export async function openChat(location: QVLocation | null): Promise<Chat> {
  const client = new SearchMobileBFFClient({
    baseUrl: await getSearchMobileBffBaseUrl(),
    token: await Authentication.getAuthenticationToken(),
    deviceId: await deviceInfo.uniqueId(),
  });
  return { client, id: await createChatSession(client, location), location };
}

const { webHosts, searchHosts } = settings;

/** Development builds search behind the web site of "qa"; "stag" has no search. */
const BASE_URLS = { dev: webHosts.qa, qa: searchHosts.qa, prod: searchHosts.prod };

const getSearchMobileBffBaseUrl = async () =>
  hostForEnvironment(BASE_URLS, await EnvironmentModule.environmentName());
