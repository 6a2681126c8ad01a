import { Component, type ComponentType, type ErrorInfo } from 'react';
import { createTelemetry } from '../telemetry/createTelemetry';
import type { FeatureRootProps } from './AppFeatureModule';
import { FailedRoot } from './FailedRoot';

interface Props {
  feature: string;
  root: ComponentType<FeatureRootProps>;
  /** What the host gave the root. */
  rootProps: FeatureRootProps;
}

interface State {
  hasFailed: boolean;
  /** The path that takes the place of the host's `initialRoute`, which may be what the root can't render. */
  restartedAt?: { path: string | undefined; instead: string | undefined };
}

/** Shows the error screen in place of a root that can't be rendered, and starts the root afresh from there. */
export class RootErrorBoundary extends Component<Props, State> {
  state: State = { hasFailed: false };

  static getDerivedStateFromError(): Partial<State> {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    createTelemetry({ feature: this.props.feature }).logAction('root_render_failed', {
      error,
      component_stack: componentStack,
    });
  }

  restart = (path?: string) => {
    const { initialRoute } = this.props.rootProps;
    this.setState({ hasFailed: false, restartedAt: { path, instead: initialRoute } });
  };

  render() {
    const { feature, root: Root, rootProps } = this.props;
    const { hasFailed, restartedAt } = this.state;
    if (hasFailed)
      return <FailedRoot feature={feature} identifier={rootProps.identifier} onRestart={this.restart} />;
    const isReplaced = restartedAt && restartedAt.instead === rootProps.initialRoute;
    return <Root {...rootProps} {...(isReplaced && { initialRoute: restartedAt.path })} />;
  }
}
