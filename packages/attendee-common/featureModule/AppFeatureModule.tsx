import type { ComponentType } from 'react';
import { AppRegistry, Dimensions } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { RootErrorBoundary } from './RootErrorBoundary';

/** What the host gives every root that it mounts. */
export interface FeatureRootProps {
  /** A path inside the feature where the root starts, possibly with a query. */
  initialRoute?: string;
  /** The native container that holds the root. */
  identifier?: string;
}

/** Registers a feature's root component with the host under the feature's name. */
export class AppFeatureModule<Props extends FeatureRootProps = FeatureRootProps> {
  constructor(
    readonly moduleName: string,
    readonly module: ComponentType<Props>,
  ) {}

  register() {
    const { moduleName, module } = this;
    const Root = (props: Props) => (
      <SafeAreaProvider initialMetrics={initialWindowMetrics ?? UNMEASURED}>
        <RootErrorBoundary feature={moduleName} root={module as ComponentType} rootProps={props} />
      </SafeAreaProvider>
    );
    AppRegistry.registerComponent(moduleName, () => Root as ComponentType);
  }
}

/** For a start in the background, which has no window yet: without metrics, the provider would draw nothing. */
const UNMEASURED = {
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
};
