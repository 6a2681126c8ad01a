import type { Guide } from '../data/model/Guide';

/** How analytics events name a guide. */
export const guideParams = ({ guideId, name, owner }: Guide) => ({
  jubrelId: guideId,
  jubrelName: name,
  jubrelAuthor: owner.displayName,
  jubrelAuthorId: owner.profileId,
});
