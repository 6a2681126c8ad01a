/*
 * Shows the device's settings from the snapshot and changes them through the simulator. The fields
 * hold no state of their own for these values, so what they show follows the next reading.
 */
import type { Permission, PermissionStatus } from 'attendee-common';
import { Choice, Entry, named, Row, Switch } from './fields';
import type { SnapshotProps } from './useSnapshot';

const PERMISSIONS: Permission[] = ['location', 'notifications', 'contacts', 'camera', 'photoLibrary'];
/**
 * A permission without an entry is shown as 'denied', which here means that the app has not asked.
 */
const STATUSES = { denied: 'not asked yet', ...named(['granted', 'limited', 'blocked']) };
/**
 * Keys are API levels, texts are Android versions. Objects list such whole-number keys in
 * ascending order, so 12 is offered before 14.
 */
const ANDROID_VERSIONS = { 34: '14', 32: '12' };
/**
 * Two decimals match the toFixed(2) below: a scale of 1.3 becomes '1.30', while an option '1.3'
 * would never be found.
 */
const FONT_SCALES = named(['0.85', '1.00', '1.15', '1.25', '1.30', '1.50', '2.00']);

export function DeviceControls({ simulator, snapshot }: SnapshotProps) {
  return (
    <Row title="Device">
      <Switch label="Online" checked={snapshot.online} onChange={online => simulator.setOnline(online)} />
      <Switch
        label="In background"
        checked={snapshot.inBackground}
        onChange={away => simulator.setInBackground(away)}
      />
      <Switch
        label="Keyboard"
        checked={snapshot.keyboard}
        onChange={shown => simulator.showKeyboard(shown)}
      />
      <Entry
        label="Languages"
        placeholder={snapshot.locales}
        onEnter={tags => {
          // A run of commas and spaces counts as one separator: 'de_DE, en_US' gives two tags. The
          // restart comes after, so the app starts with the new languages.
          simulator.setLocales(...tags.split(/[ ,]+/));
          simulator.restart();
        }}
      />
      <Choice
        label="Font scale"
        value={snapshot.fontScale.toFixed(2)}
        options={FONT_SCALES}
        onChange={scale => simulator.setFontScale(Number(scale))}
      />
      <Choice
        label="Android version"
        value={String(snapshot.apiLevel)}
        options={ANDROID_VERSIONS}
        onChange={apiLevel => simulator.setApiLevel(Number(apiLevel))}
      />
      {PERMISSIONS.map(permission => (
        <Choice
          key={permission}
          label={permission}
          value={snapshot.permissions[permission] ?? 'denied'}
          options={STATUSES}
          onChange={status => simulator.setPermission(permission, status as PermissionStatus)}
        />
      ))}
    </Row>
  );
}
