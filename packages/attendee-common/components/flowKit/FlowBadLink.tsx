import { useCloseScreen } from '../../navigation/useCloseScreen';
import { FlowErrorScreen } from './FlowErrorScreen';
import { FlowNavigationBar } from './FlowNavigationBar';
import { FlowSafeAreaView } from './FlowSafeAreaView';

/** For a root whose link can't be read. A retry would not help, so back closes the root. */
export function FlowBadLink() {
  const close = useCloseScreen();
  return (
    <FlowSafeAreaView>
      <FlowNavigationBar navigateTo={close} />
      <FlowErrorScreen error />
    </FlowSafeAreaView>
  );
}
