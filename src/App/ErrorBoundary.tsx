import { Component, type ReactNode } from 'react';
import { sendYvErrorLog } from '#/K3VBaseModule/Messages/MessageActions';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { earlyScreen } from '#/platform/page/earlyScreen';

interface ErrorBoundaryProps {
  /** Shown in place of the children once one of them could not be drawn. */
  readonly fallback: ReactNode;
  readonly canSendLog?: boolean;
  readonly children: ReactNode;
}

export class ErrorBoundary extends Component<ErrorBoundaryProps, { readonly hasError: boolean }> {
  override state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  override componentDidCatch(failure: Error) {
    earlyScreen.handOver();
    if (!this.props.canSendLog) return;
    // A browser's own errors can't be changed, and keep their fields to themselves.
    const { name, message, stack } = failure;
    const report = { ...failure, name, message: `App Crash - ${message}`, stack };
    getStore().dispatch(sendYvErrorLog(report));
  }

  override render() {
    return this.state.hasError ? this.props.fallback : this.props.children;
  }
}
