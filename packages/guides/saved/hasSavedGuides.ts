import { hasGuides } from '../data/useCases/hasGuides';
import { fetchFollowingGuides } from './fetchFollowingGuides';

/** False for a guest. Never rejects. */
export const hasSavedGuides = () =>
  hasGuides(fetchFollowingGuides(), 'Failed to load list of following guides: ');
