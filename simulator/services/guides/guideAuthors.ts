/**
 * Holds the authors that the guides name as their owners. Their records are sent as they stand,
 * both within a guide and by the profile route. That route takes the first author whose profileId
 * matches, so each id must be used only once.
 */
export const guideAuthors = {
  /** Verified, with a link for every network. No app opens the last one. */
  nora: {
    profileId: '7001',
    accountType: 'influencer',
    displayName: 'Nora Castellan',
    imageUrl: '/pictures/people/clara.svg',
    location: 'Brooklyn, NY',
    description: 'Out five nights a week, so that you can pick the best one. New picks every Thursday.',
    verified: true,
    socials: [
      ...['instagram', 'tiktok', 'youtube', 'facebook', 'snapchat', 'x'].map(platform => ({
        platform,
        url: `https://${platform}.example/noracastellan`,
      })),
      { platform: 'other', url: 'noracastellan.example' },
    ],
  },
  felix: {
    profileId: '7002',
    accountType: 'individual',
    displayName: 'Felix Adeyemi',
    imageUrl: '/pictures/people/malik.svg',
    location: '',
    description: 'I cook, I walk, I take notes.',
    verified: false,
    socials: [],
  },
};
