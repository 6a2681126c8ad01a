import { useSemanticColors } from 'pellucine/palette';
import type { ComponentProps } from 'react';
import { useLineLimit } from '../texts/useLineLimit';
import { PageTitle } from '../topNavBar/PageTitle';

/** A page's title in the palette's colour, which follows the device's dark mode. */
export const FlowTitle = (props: ComponentProps<typeof PageTitle>) => (
  <PageTitle color={useSemanticColors().core.foreground.base} numberOfLines={useLineLimit(1)} {...props} />
);
