/**
 * Corner radii by step, and the size of guide images.
 */
export const Sizes = {
  radius: { xs: 2, sm: 4, md: 8, lg: 12, xl: 16, xxl: 24 },
  guide_image_size: 32,
} as const;
