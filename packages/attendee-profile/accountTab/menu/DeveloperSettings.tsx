/*
 * Lists links to the host's debugging tools, or renders nothing where the host doesn't enable
 * them. Android gets five rows, other platforms just the last one.
 */
import { useMixedLinkTo } from 'attendee-common';
import { hostModules } from 'attendee-common/host';
import { Platform } from 'react-native';
import { EXTERNAL_ROUTES } from '../../Routes';
import { ActionItem } from './ActionItem';
import { ActionList } from './ActionList';
import { useReadOnce } from './useReadOnce';

/**
 * Pairs of title and path. The path is also the row's key, so it must be unique; "as const" keeps
 * the pairs typed as tuples for the destructuring below.
 */
const ANDROID_TOOLS = [
  ['Feature Flags', EXTERNAL_ROUTES.legacyFeatureFlags],
  ['Feature Flags (New)', EXTERNAL_ROUTES.featureFlags],
  ['Tweaks', EXTERNAL_ROUTES.tweaks],
  ['Age Signals', EXTERNAL_ROUTES.ageSignals],
] as const;

/** The host's tools for developers, in builds that have them. */
export function DeveloperSettings() {
  const linkTo = useMixedLinkTo();
  const isEnabled = useDeveloperSettings();
  if (!isEnabled) return null;
  const tools = [
    ...(Platform.OS === 'android' ? ANDROID_TOOLS : []),
    ['Developer Settings', EXTERNAL_ROUTES.developerSettings],
  ] as const;
  return (
    <ActionList title="Debug">
      {tools.map(([title, path]) => (
        <ActionItem isLink key={path} title={title} onPress={() => linkTo(`/${path}`)} />
      ))}
    </ActionList>
  );
}

const useDeveloperSettings = () => useReadOnce(isDeveloperSettingsEnabled, false);

/**
 * A host without the module or the method gives undefined, which becomes false, so the section
 * stays hidden.
 */
const isDeveloperSettingsEnabled = async () =>
  Boolean(await hostModules.DeveloperSettingsModule?.isDeveloperSettingsEnabled?.());
