export const MIN_RADIUS = 1;
const MAX_RADIUS_KM = 160;
const KM_PER_MILE = 1.60934;

/** The search takes whole kilometres, whichever unit the user sees. */
export const KILOMETERS = {
  max: MAX_RADIUS_KM,
  fromKm: (km: number) => km,
  toKm: (km: number) => Math.round(km),
};

export const MILES = {
  max: 100,
  fromKm: (km: number) => Math.round(km / KM_PER_MILE),
  toKm: (miles: number) => Math.min(Math.round(miles * KM_PER_MILE), MAX_RADIUS_KM),
};

export const isValidRadius = (km: number) => km >= MIN_RADIUS && km <= MAX_RADIUS_KM;
