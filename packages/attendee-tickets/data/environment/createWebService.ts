import { createServiceClient, JSON_CONTENT_TYPE } from 'attendee-common';
import { settings } from 'attendee-common/settings';

/** A client for a service behind the web site. An unknown environment counts as production. */
export const createWebService = (basePath: string) =>
  createServiceClient({
    hosts: settings.webHosts,
    defaultHost: settings.webHosts.prod,
    basePath,
    headers: JSON_CONTENT_TYPE,
  });
