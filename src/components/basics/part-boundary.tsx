import { Component, type ReactNode } from 'react';

import { reportCaught } from '@/platform/crash-reports';

interface PartBoundaryProps {
  /** What the part renders: after an error, new data gets another try. */
  data: unknown;
  children: ReactNode;
}

/** Limits a render error, such as from a malformed record, to this part of the screen. */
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
