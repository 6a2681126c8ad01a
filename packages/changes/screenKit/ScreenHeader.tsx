import { useNavigation } from '@react-navigation/native';
import { NavigationBar } from './flowKit';
import { Heading } from './texts';

/** The top bar and the screen's title. */
export function ScreenHeader({ title }: { title: string }) {
  const navigation = useNavigation();

  function goBack() {
    // In the feature's own root nothing lies below the first screen.
    if (navigation.canGoBack()) navigation.goBack();
  }

  return (
    <>
      <NavigationBar navigateTo={goBack} />
      <Heading size="2xl" isTruncated mx="$4" mb="$4">
        {title}
      </Heading>
    </>
  );
}
