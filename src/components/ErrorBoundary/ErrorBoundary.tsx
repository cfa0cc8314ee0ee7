import { Component, type ReactNode } from 'react';

import { log } from '@/platform/log/log';

interface ErrorBoundaryProps {
  /** For the log: "The screen Login". */
  name: string;
  onFailure?: () => void;
  /** Drawn in the place of the children. */
  fallback?: (retry: () => void) => ReactNode;
  children: ReactNode;
}

/** What throws while it is drawn, over a reply of a shape it does not know, would take everything else with it. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    log.error(`${this.props.name} could not be drawn`, error);
    this.props.onFailure?.();
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return this.props.fallback?.(() => this.setState({ hasFailed: false }));
  }
}
