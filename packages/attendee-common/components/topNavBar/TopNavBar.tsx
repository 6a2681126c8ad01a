import { HStack, icons } from 'pellucine';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Fade } from './Fade';
import { PageTitle } from './PageTitle';
import { TopNavBarIcon } from './TopNavBarIcon';
import { useStack } from './useStack';

/** Headers that draw their own back arrow or cross centre it in a square of this size, so that it stands where this bar's does. */
export const TOP_BAR_HEIGHT = 52;

export interface TopNavBarProps {
  title?: string;
  /** Render functions or components without props, shown in this order at the right end. */
  rightContent?: readonly (() => ReactNode)[];
  /** Fades the title in and out. The page has it in full then, so in the bar it keeps to one line. */
  showTitle?: boolean;
  /** Takes the place of the stack's own way back; with it the back button is always there. */
  overrideBackButtonBehavior?: () => void;
}

export function TopNavBar({ title, rightContent, showTitle, overrideBackButtonBehavior }: TopNavBarProps) {
  const { canGoBack, goBack } = useStack();
  const onBack = overrideBackButtonBehavior ?? goBack;
  return (
    <HStack bg="$bgLightBase" p="$2" minHeight={TOP_BAR_HEIGHT} alignItems="center">
      {onBack && (
        <TopNavBarIcon icon={icons.custom.ArrowChevronLeftLarge} testID="back-button" onPress={onBack} />
      )}
      {title ? (
        <Fade isShown={showTitle ?? true} testID="title-animation" style={{ flexShrink: 1 }}>
          <PageTitle
            testID="title"
            numberOfLines={showTitle === undefined ? undefined : 1}
            size={canGoBack ? 'xl' : '2xl'}
            pl="$2"
          >
            {title}
          </PageTitle>
        </Fade>
      ) : null}
      {rightContent && (
        <HStack ml="auto">
          {rightContent.map((render, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: fixed slots, given as render functions
            <Slot key={`${index}:${render.name}`} render={render} />
          ))}
        </HStack>
      )}
    </HStack>
  );
}

/**
 * Calls `render` instead of mounting it, because an inline function is a new type on each render and would lose
 * its children's state. Its hooks become the slot's, so another component needs another key.
 */
function Slot({ render }: { render: () => ReactNode }) {
  // The compiler would cache the result and skip those hooks.
  'use no memo';
  return <View>{render()}</View>;
}
