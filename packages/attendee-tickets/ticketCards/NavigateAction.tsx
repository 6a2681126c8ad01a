import { useMixedLinkTo } from 'attendee-common';
import { createContext, type ReactNode, use } from 'react';
import { Platform, Pressable, View, type ViewProps } from 'react-native';

interface Props {
  /** The path that a press opens. */
  to: string;
  /** Runs before it opens. */
  onNavigate?: () => void;
  accessibilityLabel?: string;
  children?: ReactNode;
}

const SpokenLabel = createContext<string | undefined>(undefined);

/**
 * Makes all of its children one touchable. There may be buttons among them: iOS would hide those inside a touchable
 * that speaks, so there a `SpokenContent` among the children speaks in its place.
 */
export function NavigateAction({ to, onNavigate, accessibilityLabel, children }: Props) {
  const linkTo = useMixedLinkTo();
  return (
    <Pressable
      accessible={false}
      {...(Platform.OS !== 'ios' && { accessibilityRole: 'button', accessibilityLabel })}
      onPress={() => {
        onNavigate?.();
        linkTo(to);
      }}
    >
      <SpokenLabel value={accessibilityLabel}>{children}</SpokenLabel>
    </Pressable>
  );
}

/** What the label of the touchable around it tells already. */
export function SpokenContent(props: ViewProps) {
  const accessibilityLabel = use(SpokenLabel);
  return Platform.OS === 'ios' ? (
    <View {...props} accessible accessibilityRole="button" accessibilityLabel={accessibilityLabel} />
  ) : (
    <View {...props} aria-hidden importantForAccessibility="no-hide-descendants" />
  );
}
