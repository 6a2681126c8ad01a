/*
 * Joins first and last name; without a profile there is none.
 */
import type { ClientProfile } from '../data/orders/ClientOrder';

export const getFullName = (profile: ClientProfile | null | undefined): string | undefined =>
  profile ? `${profile.firstName ?? ''} ${profile.lastName ?? ''}` : undefined;
