/** The fields of requests that say where a user is, and what they have searched for and looked at. */
const PRIVATE_FIELDS = new Set([
  'user_recent_searches',
  'user_recent_views',
  'recent_searches',
  'point_radius',
  'geo_point',
  'latitude',
  'longitude',
]);

/** A copy of a request's body or query, to be logged with its failure. */
export const withoutPrivateFields = <Fields extends object>(fields: Fields): Partial<Fields> =>
  JSON.parse(JSON.stringify(fields, (key, value) => (PRIVATE_FIELDS.has(key) ? undefined : value)));
