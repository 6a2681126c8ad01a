/*
 * Reads a stored flag on mount and shows the invitation only if it isn't set. Closing the popover
 * stores the flag but leaves isHidden as it is, so the flag takes effect here the next time the
 * component mounts.
 */
import { fireAndForget, Logger, storage, useT } from 'attendee-common';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Popover } from './Popover';

const HIDDEN_KEY = 'isLocationPopoverHidden';

/** Invites the user to add a location, until they close it. */
export function LocationPopover() {
  const t = useT();
  // Hidden until the flag is read, so that a closed invitation never flashes.
  const [isHidden, setIsHidden] = useState(true);

  useEffect(() => {
    // Needs no error handler, because the function turns a failed read into false.
    getIsLocationPopoverHidden().then(setIsHidden);
  }, []);

  if (isHidden) return null;
  return (
    <View style={styles.layer}>
      <Popover
        isOpen
        direction="top"
        content={t('Add your location to find unique things to do near you.', {
          _context: 'Popover shown to the user to add their location',
        })}
        onHide={() => fireAndForget(`Error storing ${HIDDEN_KEY}`, () => storage.set(HIDDEN_KEY, 'true'))}
      />
    </View>
  );
}

async function getIsLocationPopoverHidden() {
  try {
    // Only the exact text 'true' hides the invitation; a missing entry counts as not hidden.
    return (await storage.get(HIDDEN_KEY)) === 'true';
  } catch (error) {
    Logger.log('Logger', `Error reading ${HIDDEN_KEY}`, error);
    // If storage can't be read, the invitation is shown, even to a user who closed it before.
    return false;
  }
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 85, left: 10, right: 10, zIndex: 20 },
});
