import { Component, type PropsWithChildren } from 'react';
import { captureError } from '@/app/errors/captureError';

/** A failure while drawing what it holds is reported, and takes away nothing else of the screen. */
export class ErrorBoundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown) {
    captureError(error);
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
