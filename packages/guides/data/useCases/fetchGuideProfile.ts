/*
 * Fetches an author's profile and lets it through only when the fields checked here are filled.
 */
import * as Effect from 'effect/Effect';
import { GetGuidesMobileBff } from '../bff/GetGuidesMobileBff';
import { readProfile } from '../model/readProfile';
import { indentedJson } from '../model/validation';

export const fetchGuideProfile = (profileId: string) =>
  Effect.gen(function* () {
    const bff = yield* GetGuidesMobileBff;
    const response = yield* bff.getProfile(profileId);
    const profile = readProfile(response);
    // The check is for truthiness, so an empty description or image URL fails just as a missing
    // one does.
    if (profile?.profileId && profile.displayName && profile.description && profile.imageUrl) return profile;
    return yield* Effect.fail(`Invalid profile data, missing fields: ${indentedJson(response)}`);
  });
