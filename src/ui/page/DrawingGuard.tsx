import { Component, type ReactNode } from 'react';
import { reportFault } from '@/core/platform/faults';
import { errorText } from '@/core/utils/values';

interface DrawingGuardProps {
  children: ReactNode;
  /** In place of children that failed to draw; `retry` draws them anew. Nothing when left out. */
  fallback?: (retry: () => void) => ReactNode;
  /** A row of a list. Tests forgive one that is odd and left out, but no larger part. */
  isRow?: boolean;
  /** What the children show: when it changes, those that failed are drawn anew. */
  shows?: unknown;
}

/**
 * Keeps an error of what it holds from everything around. The framework ends the whole host application, with
 * the room or call that is open there, when nobody catches an error of drawing.
 */
export class DrawingGuard extends Component<DrawingGuardProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(cause: unknown) {
    const part = this.props.isRow ? 'Row not drawn' : 'Not drawn';
    reportFault(new Error(`${part}: ${errorText(cause)}`, { cause }));
  }

  componentDidUpdate({ shows }: DrawingGuardProps, { hasFailed }: { hasFailed: boolean }) {
    if (hasFailed && shows !== this.props.shows) this.retry();
  }

  private readonly retry = () => this.setState({ hasFailed: false });

  render() {
    const { children, fallback } = this.props;
    return this.state.hasFailed ? fallback?.(this.retry) : children;
  }
}
