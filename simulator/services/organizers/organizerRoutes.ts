/*
 * Serves an organizer's record by public id, and its badge and track record by internal id. Both
 * ways end in `findOrganizer`, the second after `byInternalId` has converted the id.
 */
import type { Routes } from '../backend/routes';
import { ServiceError } from '../backend/ServiceError';
import { findOrganizer } from './findOrganizer';
import { organizerRecord } from './organizerRecord';
import { PUBLIC_ID_FACTOR } from './organizers';

export const organizerRoutes: Routes = {
  'GET /organizers/:id': ({ params }) => organizerRecord(findOrganizer(params.id)),
};

/** These take internal ids, and only the production web host has them. */
export const qualitySignalRoutes: Routes = {
  'GET /api/v3/creator-quality-signal/organizer/:id/badge': ({ params }) =>
    byInternalId(params.id).verified ? { badge: 'verified-organizer' } : new Response(null, { status: 204 }),
  'GET /api/v3/creator-quality-signal/organizer/:id': ({ params }) => {
    const { eventsHosted, monthsHosting } = byInternalId(params.id);
    // An organizer that exists but has no figures, such as the newcomer, answers 404 like an
    // unknown one, only with another message.
    if (eventsHosted === undefined) throw new ServiceError(404, 'No signals for this organizer yet');
    return {
      hypothesis: [
        { name: 'refunds', value: {} },
        { name: 'reviews', value: {} },
        { name: 'payouts', value: {} },
        { name: 'experience', value: { eventsHosted } },
        { name: 'tenure', value: { tenureInMonths: monthsHosting } },
      ],
    };
  },
};

/**
 * 4101 becomes "4129707". An id that isn't a number becomes "NaN", which matches no organizer.
 */
const byInternalId = (internalId: string | undefined) =>
  findOrganizer(String(Number(internalId) * PUBLIC_ID_FACTOR));
