import { Component, type ReactNode } from 'react';
import { catchError, errorType } from '@/core/errorReports';

/** Content that can't be drawn costs its overlay, not the app. */
export class OverlayBoundary extends Component<{ children: ReactNode }, { failed: boolean }> {
  state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  componentDidCatch(error: Error) {
    catchError(errorType.pageError, error);
  }

  render() {
    return this.state.failed ? null : this.props.children;
  }
}
