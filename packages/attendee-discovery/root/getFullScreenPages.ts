import { Platform } from 'react-native';
import { ROUTES } from '../config/ROUTES';

/** The routes on which the host hides its tab bar. */
export function getFullScreenPages(hasFocus: boolean): string[] {
  return [
    // The container looks at the top-level route, and both panels are nested in this one.
    ROUTES.FilterModalNavigator,
    ROUTES.FilterPanel,
    ROUTES.DatePickerPanel,
    ROUTES.LocationScreen,
    ...(hasFocus ? [] : [ROUTES.ErrorScreen]),
    ...(Platform.OS === 'android' ? [ROUTES.AnnouncementScreen] : []),
  ].map(path => path.slice(1));
}
