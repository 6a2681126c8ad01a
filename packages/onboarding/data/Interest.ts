/** A category of the public catalogue. */
export interface Interest {
  id: string;
  /** As the catalogue's own language has it; for analytics. */
  name: string;
  /** As the user sees it. */
  name_localized: string;
}

/** The tag that stands for a category in the platform's requests and responses. */
export const tagOf = ({ id }: Pick<Interest, 'id'>) => `QuorviaCategory/${id}`;
