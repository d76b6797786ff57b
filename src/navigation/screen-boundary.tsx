import { Component, type ReactNode } from 'react';

import { ScreenLoadFailure } from '@/components/lists/screen-load-failure';
import { reportCaught } from '@/platform/crash-reports';
import { translate } from '@/strings/translate';

/** An error in one screen would otherwise leave the whole app blank. React lets only a class catch it. */
export class ScreenBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown) {
    reportCaught(error);
  }

  render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <ScreenLoadFailure
        text={translate('alerts').someErrorHappened}
        onRetry={() => this.setState({ hasFailed: false })}
      />
    );
  }
}
