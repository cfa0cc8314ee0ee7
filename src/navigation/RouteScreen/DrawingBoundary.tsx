import { Component, type ReactNode } from 'react';

import { log } from '@/platform/log/log';

import type { ScreenName } from '../screenNames';
import { FailedPage } from './PlainPage';

interface DrawingBoundaryProps {
  name: ScreenName;
  children: ReactNode;
}

/** A screen that throws while it is drawn, over a reply of a shape it does not know, would take all others with it. */
export class DrawingBoundary extends Component<DrawingBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    log.error(`The screen ${this.props.name} could not be drawn`, error);
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return <FailedPage name={this.props.name} onRetry={() => this.setState({ hasFailed: false })} />;
  }
}
