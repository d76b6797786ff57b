import { Component, type ReactNode } from 'react';

import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { reportCaught } from '@/platform/crash-reports';

interface SectionBoundaryProps {
  /** The published record of the section; another one gets another try. */
  data: DiscoverLayoutItem;
  children: ReactNode;
}

/** A section that can't be drawn, as of a record with a mistake in it, leaves Home to the others. */
export class SectionBoundary extends Component<SectionBoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown) {
    reportCaught(error);
  }

  componentDidUpdate({ data }: SectionBoundaryProps) {
    if (this.state.hasFailed && data !== this.props.data) this.setState({ hasFailed: false });
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
