/*
 * Renders the cog in the top bar. A press reports the edit-profile event and then opens the
 * edit-profile route, with the leading slash added here.
 */
import { TopNavBarIcon, useMixedLinkTo, useT } from 'attendee-common';
import { icons } from 'pellucine';
import { ROUTES } from '../../Routes';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';

export function AccountSettingsIcon() {
  const t = useT();
  const linkTo = useMixedLinkTo();
  return (
    <TopNavBarIcon
      icon={icons.custom.SymbolCog}
      accessibilityLabel={t('Account settings')}
      accessibilityHint=""
      onPress={() => {
        trackEvent({ action: HEAP_EVENTS.EDIT_PROFILE_CLICK });
        linkTo(`/${ROUTES.editProfile}`);
      }}
    />
  );
}
