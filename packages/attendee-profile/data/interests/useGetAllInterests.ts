/*
 * Offers the catalogue as a query that caches the flat list and groups it in `select`.
 */
import { useQuery } from '@tanstack/react-query';
import { fetchLocalizedInterests, transformInterests } from './interestCatalogue';

export const useGetAllInterests = () =>
  useQuery({
    queryKey: ['useGetAllInterestsNew'],
    queryFn: fetchLocalizedInterests,
    select: transformInterests,
    meta: { isPublic: true },
  });
