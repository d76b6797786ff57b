import { Component, type ReactNode } from 'react';

import { ScreenLoadFailure } from '@/components/lists/screen-load-failure';
import { reportCaught } from '@/platform/crash-reports';
import { translate } from '@/strings/translate';

/** Without this, a render error in one screen would leave the whole app blank. React needs a class for it. */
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
