/**
 * Names the test IDs of the profile's views in one place, shared by the components that set them.
 */
export const ProfileScreenTestId = {
  Navigation: { Back: 'header_back' },
  Skeleton: { Card: 'profile_card_skeleton' },
  Profile: {
    Card: 'profile_card',
    Image: 'profile_author_image',
    Details: 'profile_details',
    Summary: 'profile_summary',
    SocialLinks: 'profile_social_links',
  },
} as const;
