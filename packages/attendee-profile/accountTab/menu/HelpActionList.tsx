import { useMixedLinkTo, useT } from 'attendee-common';
import { icons } from 'pellucine';
import { EXTERNAL_ROUTES } from '../../Routes';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';
import { ActionItem } from './ActionItem';
import { ActionList } from './ActionList';
import { useIsProduction } from './useIsProduction';

export function HelpActionList() {
  const t = useT();
  const linkTo = useMixedLinkTo();
  const isProduction = useIsProduction();
  return (
    <ActionList title={t('Help')}>
      <ActionItem
        isLink
        title={t('Browse Help Center')}
        leftIcon={icons.custom.SymbolHelp}
        onPress={() => {
          trackEvent({ action: HEAP_EVENTS.VIEW_HELP_CLICK });
          linkTo(`/${EXTERNAL_ROUTES.helpCenter}`);
        }}
      />
      {!isProduction && (
        <ActionItem
          isLink
          title={t('Suggest improvements')}
          leftIcon={icons.custom.ActionEdit}
          onPress={() => {
            trackEvent({ action: HEAP_EVENTS.SUGGEST_IMPROVEMENTS_CLICK });
            linkTo(`/${EXTERNAL_ROUTES.suggestImprovements}`);
          }}
        />
      )}
      {!isProduction && (
        <ActionItem
          title={t('Rate our app')}
          leftIcon={icons.custom.ToggleStarOff}
          isFeatureAvailable={false}
        />
      )}
    </ActionList>
  );
}
