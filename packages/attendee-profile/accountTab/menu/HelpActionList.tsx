/*
 * The help section of the account's menu. In production it has a single row, the help center;
 * other builds add the suggestions and the rating row. A row that is left out evaluates to false,
 * which ActionList removes along with its divider.
 */
import { useT } from 'attendee-common';
import { icons } from 'pellucine';
import { EXTERNAL_ROUTES } from '../../Routes';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { ActionItem } from './ActionItem';
import { ActionList } from './ActionList';
import { useIsProduction } from './useIsProduction';
import { useOpenFromMenu } from './useOpenFromMenu';

export function HelpActionList() {
  const t = useT();
  const open = useOpenFromMenu();
  // The rating row needs no onPress: with isFeatureAvailable false, ActionItem disables it and
  // writes "Coming soon" beside it.
  const isProduction = useIsProduction();
  return (
    <ActionList title={t('Help')}>
      <ActionItem
        isLink
        title={t('Browse Help Center')}
        leftIcon={icons.custom.SymbolHelp}
        onPress={() => open(HEAP_EVENTS.VIEW_HELP_CLICK, EXTERNAL_ROUTES.helpCenter)}
      />
      {!isProduction && (
        <ActionItem
          isLink
          title={t('Suggest improvements')}
          leftIcon={icons.custom.ActionEdit}
          onPress={() => open(HEAP_EVENTS.SUGGEST_IMPROVEMENTS_CLICK, EXTERNAL_ROUTES.suggestImprovements)}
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
