/*
 * Puts the ad label and a menu with two choices at the two ends of a row. Hiding reports the
 * action and adds the event's id to the shared hidden ids, while reporting only opens another
 * screen with the record and the scope. It must stand inside a `HiddenEventsProvider`, whose hook
 * throws otherwise, and inside navigation.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { Icon, icons, Menu, MenuItem, MenuItemLabel } from 'pellucine';
import { Pressable, StyleSheet, View } from 'react-native';
import { color } from '../../palette/color';
import { useT } from '../../translations/useT';
import { EngagementAction } from './EngagementClient';
import type { EngagementMetadata } from './EngagementMetadata';
import { useEngagementScope } from './engagementScope';
import { useHiddenEvents } from './HiddenEventsProvider';
import { PromotedLabel } from './PromotedLabel';
import { useSendEngagement } from './useSendEngagement';

interface Props {
  /** Without it there is nothing to hide or to report. */
  metadata?: EngagementMetadata;
}

/** Says that an event is an ad, and lets the user hide or report it. */
export function PromotedTag({ metadata }: Props) {
  return (
    <View style={styles.row}>
      <PromotedLabel />
      {/* A list reuses its rows, and an open menu must not pass to another ad. */}
      <Options key={metadata?.event_id} metadata={metadata} />
    </View>
  );
}

function Options({ metadata }: Props) {
  const t = useT();
  const scope = useEngagementScope();
  const send = useSendEngagement();
  const { addId } = useHiddenEvents();
  // The type only tells the compiler which parameters the route takes. A navigator above must
  // register a screen under this very name.
  const navigation =
    useNavigation<NavigationProp<{ ReportAdScreen: { metadata: EngagementMetadata } & typeof scope }>>();

  // The event is hidden without waiting for an answer from the ads service. Without a record the
  // menu still opens, but this choice does nothing.
  function hide() {
    if (!metadata) return;
    send(EngagementAction.HIDE_AD, metadata);
    addId(metadata.event_id);
  }

  // Sends no engagement itself. The scope is spread beside `metadata`, so the next screen learns
  // from its parameters where the ad was shown and needn't find out again.
  function reportAd() {
    if (metadata) navigation.navigate('ReportAdScreen', { metadata, ...scope });
  }

  return (
    <Menu
      placement="top right"
      trigger={trigger => (
        <Pressable
          {...trigger}
          accessibilityRole="button"
          accessibilityLabel={t('More options for promoted content')}
          accessibilityHint={t('Opens menu to hide or report ad')}
          hitSlop={12}
          style={styles.options}
        >
          <Icon as={icons.EllipsisIcon} size="sm" color={color.background.fgTertiary} />
        </Pressable>
      )}
    >
      <MenuItem key="hide-ad" textValue={t('Hide this ad')} onPress={hide}>
        <Icon as={icons.EyeOffIcon} size="sm" />
        <MenuItemLabel>{t('Hide this ad')}</MenuItemLabel>
      </MenuItem>
      <MenuItem key="report-ad" textValue={t('Report ad')} onPress={reportAd}>
        <Icon as={icons.FlagIcon} size="sm" />
        <MenuItemLabel>{t('Report ad')}</MenuItemLabel>
      </MenuItem>
    </Menu>
  );
}

/**
 * Both ends of the row have the same minimum height and margins, 44 - 2 × 8 = 28 in the layout.
 * Change them together with the label's, or the two sides no longer line up.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  options: {
    minWidth: 44,
    minHeight: 44,
    marginVertical: -8,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
});
