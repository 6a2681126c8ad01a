/*
 * Reads a person's profile and social links from untyped data. A record without any known field
 * still gives a profile, with its fields undefined; a value that isn't a record gives undefined,
 * which asList leaves out. The displayName that an owner needs is checked in validation, not here.
 */
import { asBoolean, asList, asRecord, asText, asTextOrDigits } from 'attendee-common';
import type { GuideProfile, SocialLink } from './Guide';

export function readProfile(value: unknown): GuideProfile | undefined {
  const profile = asRecord<GuideProfile>(value);
  return (
    profile && {
      profileId: asTextOrDigits(profile.profileId),
      accountType: asText(profile.accountType),
      displayName: asText(profile.displayName),
      imageUrl: asText(profile.imageUrl),
      location: asText(profile.location),
      description: asText(profile.description),
      verified: asBoolean(profile.verified),
      socials: asList(profile.socials, readSocialLink),
    }
  );
}

function readSocialLink(value: unknown): SocialLink | undefined {
  const link = asRecord<SocialLink>(value);
  return link && { url: asText(link.url), platform: asText(link.platform) };
}
