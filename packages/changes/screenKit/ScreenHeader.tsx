import { useGoBackOrClose } from 'attendee-common';
import { NavigationBar } from './flowKit';
import { Heading } from './texts';

/** The top bar and, unless it scrolls with the content, the screen's title. */
export function ScreenHeader({ title }: { title?: string }) {
  return (
    <>
      <NavigationBar navigateTo={useGoBackOrClose()} />
      {title && (
        <Heading size="2xl" isTruncated mx="$4" mb="$4">
          {title}
        </Heading>
      )}
    </>
  );
}
