import { useGoBackOrClose } from 'attendee-common';
import { NavigationBar } from './flowKit';
import { Heading } from './texts';
import { useIsShortScreen } from './useIsShortScreen';

/** The top bar and, unless it scrolls with the content, the screen's title. */
export function ScreenHeader({ title }: { title?: string }) {
  const navigateTo = useGoBackOrClose();
  const isShort = useIsShortScreen();
  if (!title) return <NavigationBar navigateTo={navigateTo} />;
  if (isShort) {
    const inBar = (
      <Heading size="lg" isTruncated>
        {title}
      </Heading>
    );
    return <NavigationBar navigateTo={navigateTo} title={inBar} />;
  }
  return (
    <>
      <NavigationBar navigateTo={navigateTo} />
      <Heading size="2xl" isTruncated mx="$4" mb="$4">
        {title}
      </Heading>
    </>
  );
}
