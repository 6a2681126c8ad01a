/*
 * Puts a back button above a screen and places the title by the room there is: inside the bar on a
 * short screen, below it otherwise.
 */
import { FlowTitle, useGoBackOrClose } from 'attendee-common';
import type { ComponentProps } from 'react';
import { NavigationBar } from './flowKit';
import { useIsShortScreen } from './useIsShortScreen';

/** The top bar and, unless it scrolls with the content, the screen's title. */
export function ScreenHeader({ title }: { title?: string }) {
  const navigateTo = useGoBackOrClose();
  const isShort = useIsShortScreen();
  // An empty title counts as none.
  if (!title) return <NavigationBar navigateTo={navigateTo} />;
  if (isShort) {
    return <NavigationBar navigateTo={navigateTo} title={<ScreenTitle size="xl">{title}</ScreenTitle>} />;
  }
  return (
    <>
      <NavigationBar navigateTo={navigateTo} />
      <ScreenTitle mx="$4" mb="$4">
        {title}
      </ScreenTitle>
    </>
  );
}

/**
 * The props come after the font, so a caller can replace it.
 */
export const ScreenTitle = (props: ComponentProps<typeof FlowTitle>) => (
  <FlowTitle fontFamily="$bold" {...props} />
);
