/** What a user does to the video of a carousel. */
export const CarouselActions = { PLAY: 'PLAY', PAUSE: 'PAUSE', MUTE: 'MUTE', UNMUTE: 'UNMUTE' } as const;

export type CarouselAction = (typeof CarouselActions)[keyof typeof CarouselActions];
