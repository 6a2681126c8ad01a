/**
 * Lists the values of a bucket's `bucket_source`, as constants and as a union type.
 */
export const BucketSource = {
  Recommendations: 'recommendations',
  Search: 'search',
  VibeList: 'vibe_list',
} as const;

export type BucketSource = (typeof BucketSource)[keyof typeof BucketSource];
