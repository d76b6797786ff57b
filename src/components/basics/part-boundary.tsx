import { Component, type ReactNode } from 'react';

import { reportCaught } from '@/platform/crash-reports';

interface PartBoundaryProps {
  /** What the part shows; something else gets another try. */
  data: unknown;
  children: ReactNode;
}

/** A part that can't be drawn, as of a record with a mistake in it, leaves the screen to the others. */
export class PartBoundary extends Component<PartBoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown) {
    reportCaught(error);
  }

  componentDidUpdate({ data }: PartBoundaryProps) {
    if (this.state.hasFailed && data !== this.props.data) this.setState({ hasFailed: false });
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
