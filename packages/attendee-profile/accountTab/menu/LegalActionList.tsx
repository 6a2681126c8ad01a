/*
 * The legal section of the account's menu: four documents and the app's version. Each document row
 * passes a telemetry event and a route to the shared open function. The version row depends on the
 * build: in production it is disabled and shows the version itself, elsewhere it links to the
 * version screen.
 */
import { deviceInfo, useMixedLinkTo, useT } from 'attendee-common';
import { icons, Text } from 'pellucine';
import { EXTERNAL_ROUTES, ROUTES } from '../../Routes';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { ActionItem } from './ActionItem';
import { ActionList } from './ActionList';
import { useIsProduction } from './useIsProduction';
import { useOpenFromMenu } from './useOpenFromMenu';

export function LegalActionList() {
  const t = useT();
  // Only for the version screen, a route of this package; the documents are external routes and go
  // through open, together with their event.
  const linkTo = useMixedLinkTo();
  const open = useOpenFromMenu();
  const isProduction = useIsProduction();

  return (
    <ActionList title={t('Legal')}>
      <ActionItem
        isLink
        title={t('Terms of Service')}
        leftIcon={icons.custom.FileDocumentTerms}
        onPress={() => open(HEAP_EVENTS.TERMS_OF_SERVICE_CLICK, EXTERNAL_ROUTES.termsOfService)}
      />
      <ActionItem
        isLink
        title={t('Privacy')}
        leftIcon={icons.custom.ToggleLockClosed}
        onPress={() => open(HEAP_EVENTS.PRIVACY_POLICY_CLICK, EXTERNAL_ROUTES.privacyPolicy)}
      />
      <ActionItem
        isLink
        title={t('Accessibility')}
        leftIcon={icons.custom.EventInfoAccessibility}
        onPress={() => open(HEAP_EVENTS.ACCESSIBILITY_CLICK, EXTERNAL_ROUTES.accesibilityPolicy)}
      />
      <ActionItem
        isLink
        title={t('Cookies')}
        leftIcon={icons.custom.SymbolInfo}
        onPress={() => open(HEAP_EVENTS.COOKIE_POLICY_CLICK, EXTERNAL_ROUTES.cookiesPolicy)}
      />
      {isProduction ? (
        <ActionItem
          disabled
          title={t('Version')}
          rightContent={<Text color="$lightTertiary">{getFormattedNativeAppVersion()}</Text>}
        />
      ) : (
        <ActionItem isLink title={t('Version')} onPress={() => linkTo(`/${ROUTES.version}`)} />
      )}
    </ActionList>
  );
}

/** "2.45.0.1234", whose last part is the build number, as "2.45.0 (1234)". */
function getFormattedNativeAppVersion() {
  // Works from the end, so the number of parts may vary: "2.45.0.1234" splits into four, the first
  // three are joined again and the last goes into the brackets, while "2.45.1234" would give "2.45
  // (1234)".
  const parts = deviceInfo.readableVersion().split('.');
  return `${parts.slice(0, -1).join('.')} (${parts.at(-1)})`;
}
