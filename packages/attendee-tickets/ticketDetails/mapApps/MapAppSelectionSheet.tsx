/*
 * Lists the map apps to choose from, with a cancel row at the end. It holds no state: apps appear
 * in the order given, and both presses go straight to the caller, who decides when the sheet
 * closes.
 */
import { useT } from 'attendee-common';
import { ActionsheetItem, ActionsheetItemText, Heading, Image, ScrollView, Text, VStack } from 'pellucine';
import { StyleSheet } from 'react-native';
import type { MapAppOption } from './getAllAvailableMapApps';
import { MapAppIcon } from './MapAppIcon';

interface Props {
  apps: readonly MapAppOption[];
  onClose: () => void;
  /**
   * Choosing doesn't call onClose, so the sheet can stay open when the app fails to start.
   */
  onSelectApp: (app: MapAppOption) => void;
}

export function MapAppSelectionSheet({ apps, onClose, onSelectApp }: Props) {
  const t = useT();
  const cancel = t('Cancel', { _context: 'Cancel button text' });
  // An icon above 0 is a bundled image's number; our own apps carry 0 and get a drawn tile.
  return (
    <ScrollView w="$full" bounces={false}>
      <VStack space="xs" p="$3">
        <Heading>{t('Open in Maps', { _context: 'Dialog title for opening map' })}</Heading>
        <Text>
          {t('What app would you like to use?', { _context: 'Dialog message for selecting map app' })}
        </Text>
      </VStack>
      {apps.map(app => (
        <ActionsheetItem
          key={app.id}
          accessibilityLabel={t('Open in {name}', {
            name: app.name,
            _context: 'Accessibility label for opening map app',
          })}
          onPress={() => onSelectApp(app)}
        >
          {app.icon > 0 ? <Image source={app.icon} style={styles.icon} /> : <MapAppIcon id={app.id} />}
          <ActionsheetItemText>{app.name}</ActionsheetItemText>
        </ActionsheetItem>
      ))}
      <ActionsheetItem accessibilityLabel={cancel} onPress={onClose}>
        <ActionsheetItemText>{cancel}</ActionsheetItemText>
      </ActionsheetItem>
    </ScrollView>
  );
}

/**
 * As large as the drawn tile, which keeps the names aligned.
 */
const styles = StyleSheet.create({ icon: { width: 32, height: 32 } });
