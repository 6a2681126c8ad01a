/**
 * Names the two ways to show a guide and gives the other one for each; anything else yields
 * undefined.
 */
export const GuideView = { List: 'List', Immersive: 'Immersive' } as const;
export type GuideView = (typeof GuideView)[keyof typeof GuideView];

export function transitionToNextGuideView(view: string | undefined): GuideView | undefined {
  if (view === GuideView.Immersive) return GuideView.List;
  if (view === GuideView.List) return GuideView.Immersive;
  return undefined;
}
