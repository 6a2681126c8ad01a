import { asRecord } from 'attendee-common';
import * as Effect from 'effect/Effect';
import { GetGuidesMobileBff } from '../bff/GetGuidesMobileBff';
import { readGuide } from '../model/readGuide';
import { indentedJson } from '../model/validation';

/** The guide with its valid events that have not ended. */
export const fetchGuide = (guideId: string) =>
  Effect.gen(function* () {
    const bff = yield* GetGuidesMobileBff;
    const response = yield* bff.getGuideById(guideId, true);
    // Without its events it would look like an empty guide, and take the place of the stored one.
    const guide = Array.isArray(asRecord(response)?.events) ? readGuide(response) : undefined;
    return guide ?? (yield* Effect.fail(`Invalid guide data, missing fields: ${indentedJson(response)}`));
  });
