/*
 * Supplies the parts a toast is built from: a container that screen readers treat as a polite
 * alert, and a title and description that hand their text to `useAnnouncement` as they render.
 */
import type { ComponentProps } from 'react';
import { Text, View } from 'react-native';
import { styled } from '../../kit/styled/styled';
import type { TextVariants } from '../../kit/Text';
import { textOf, useAnnouncement } from '../../kit/useAnnouncement';

interface ToastVariants {
  action?: 'error' | 'warning' | 'success' | 'info' | 'attention';
  variant?: 'solid' | 'outline' | 'accent';
}

/** What a toast usually looks like; `useToast` shows it. */
export const Toast = styled<typeof View, ToastVariants>(View, 'Toast', {
  props: { accessibilityRole: 'alert', accessibilityLiveRegion: 'polite' },
});

const Title = styled<typeof Text, TextVariants>(Text, 'ToastTitle', { on: 'Text' });

export function ToastTitle(props: ComponentProps<typeof Title>) {
  useAnnouncement(textOf(props.children));
  // `flexShrink` comes before the spread, so a caller's own value wins. Without it, long text in a
  // row would run past the edge instead of wrapping.
  return <Title flexShrink={1} {...props} />;
}

const Description = styled<typeof Text, TextVariants>(Text, 'ToastDescription', { on: 'Text' });

export function ToastDescription(props: ComponentProps<typeof Description>) {
  useAnnouncement(textOf(props.children));
  return <Description flexShrink={1} {...props} />;
}
