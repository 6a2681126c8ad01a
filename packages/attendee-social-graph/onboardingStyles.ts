/*
 * Defines a page background, scroll padding and a space-filling style for onboarding.
 */
import { StyleSheet } from 'react-native';

export const onboardingStyles = StyleSheet.create({
  root: { backgroundColor: '#F5F5F0' },
  scrollContent: { paddingTop: 16, paddingBottom: 80 },
  flex: { flex: 1 },
});
