/*
 * Picks the survey environment from the settings: release builds have one of their own, and all
 * other variants share the second.
 */
import { EnvironmentModule } from 'attendee-common';
import { settings } from 'attendee-common/settings';

export async function getSprigEnvironmentId(): Promise<string> {
  const { release, other } = settings.sprig.environmentIds;
  return (await EnvironmentModule.buildVariant()) === 'release' ? release : other;
}
