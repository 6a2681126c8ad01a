import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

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
    AppRegistry.registerComponent(this.moduleName, () => this.module as ComponentType);
  }
}
