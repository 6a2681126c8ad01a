import { initialSafeArea } from 'pellucine';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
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
      <SafeAreaProvider initialMetrics={initialSafeArea}>
        <RootErrorBoundary feature={moduleName} root={module as ComponentType} rootProps={props} />
      </SafeAreaProvider>
    );
    AppRegistry.registerComponent(moduleName, () => Root as ComponentType);
  }
}
