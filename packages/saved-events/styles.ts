/**
 * Plain style constants, which `as const` narrows to literal types. They are separate objects from
 * those in `styles/`, so a change here doesn't reach them.
 */
export const Colors = { Background: { Primary: '#F5F5F0', Skeleton: '#ECEAE3' } } as const;
export const Spacing = { xxs: 2, xs: 4, sm: 8, md: 12, lg: 16, xl: 24, xxl: 36, xxxl: 48 } as const;
export const Sizes = {
  radius: { xs: 2, sm: 4, md: 8, lg: 12, xl: 16, xxl: 24 },
  guide_image_size: 32,
} as const;
export const fontSize = { sm: 13.5, md: 15, lg: 18 } as const;
export const lineHeight = { sm: 18, md: 20, lg: 22.5 } as const;
