import { Component, type ErrorInfo, type ReactNode } from 'react';
import type { ClientOrder } from '../../data/orders/ClientOrder';
import { getErrorLogAction, logAction } from '../../telemetry/devTracker';
import type { LogAction } from '../../telemetry/LogActions';

interface Props {
  /** What goes wrong when it fails. */
  action: LogAction;
  orderDetail?: ClientOrder;
  /** A failure that the owner has seen. While there is one, nothing is drawn. */
  error?: Error;
  children?: ReactNode;
}

/** Reports what can't be drawn and leaves it out, so that the rest of the ticket stays. */
export class ErrorLogger extends Component<Props, { hasError: boolean }> {
  state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    this.report(error, componentStack ?? '');
  }

  componentDidUpdate({ error: earlier }: Props) {
    const { error } = this.props;
    if (error && error !== earlier) this.report(error, '');
  }

  /** The order itself holds the codes that open the door. */
  private report(error: Error, info: string) {
    const { action, orderDetail } = this.props;
    logAction(getErrorLogAction(action), { error, info, order_id: orderDetail?.id });
  }

  render() {
    return this.state.hasError || this.props.error ? null : this.props.children;
  }
}
