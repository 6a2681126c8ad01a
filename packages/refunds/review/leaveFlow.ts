import type { RefundScreenProps } from '../RefundRoutes';

/**
 * Steps back once for each screen of the flow; the last step goes to the stack that hosts it. The screens are counted
 * now, because the user may have gone back, or left altogether, while the request was under way.
 */
export function leaveFlow(navigation: RefundScreenProps<'ReviewRefund'>['navigation']) {
  if (navigation.getParent()?.isFocused() === false) return;
  for (const _ of navigation.getState().routes) navigation.goBack();
}
