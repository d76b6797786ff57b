import { Component } from 'react';
import { type ModalProps, Platform } from 'react-native';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { PageModal } from './page-modal';

/** The names of the windows that cover the app, the uppermost last. */
const windows: (string | undefined)[] = [];

/** Dismisses like iOS: a window on which another one stands takes only that one away. */
class MockModal extends Component<ModalProps> {
  state = { isRendered: this.props.visible };
  isThere = true;

  componentDidMount() {
    if (this.props.visible) windows.push(this.props.testID);
  }

  componentDidUpdate({ visible }: ModalProps) {
    if (this.props.visible && !visible) {
      this.setState({ isRendered: true });
      windows.push(this.props.testID);
    }
    if (!this.props.visible && visible) this.dismiss();
  }

  componentWillUnmount() {
    this.isThere = false;
    if (this.props.visible) this.dismiss();
  }

  dismiss() {
    const name = this.props.testID;
    const upper = windows.includes(name) ? (windows[windows.indexOf(name) + 1] ?? name) : undefined;
    setTimeout(() => {
      if (windows.includes(upper)) windows.splice(windows.indexOf(upper));
      if (this.isThere) this.setState({ isRendered: false }, () => this.props.onDismiss?.());
    }, 400);
  }

  render() {
    return this.props.visible || this.state.isRendered ? this.props.children : null;
  }
}

jest.mock('react-native/Libraries/Modal/Modal', () => ({
  __esModule: true,
  get default() {
    return MockModal;
  },
}));

const testOnIPhones = Platform.OS === 'ios' ? test : test.skip;

interface Opened {
  menu: boolean;
  sheet?: boolean;
  form?: boolean;
}

testOnIPhones.each([
  ['that close together', { menu: false, sheet: false, form: false }],
  ['whose uppermost is unmounted', { menu: false, sheet: false }],
  ['of which only the lowest is told to close', { menu: false, sheet: true, form: true }],
])('nothing stays of windows %s', async (_, closed) => {
  jest.useFakeTimers();
  windows.length = 0;
  const draw = ({ menu, sheet, form }: Opened) => (
    <PageModal visible={menu} testID="menu">
      <PageModal visible={sheet ?? false} testID="sheet">
        {form !== undefined && <PageModal visible={form} testID="form" />}
      </PageModal>
    </PageModal>
  );
  let app!: ReactTestRenderer;
  await act(async () => {
    app = create(draw({ menu: true }));
  });
  const show = (opened: Opened) => act(async () => app.update(draw(opened)));
  // In steps: what is rendered in between starts new timers.
  const pass = async (ms: number) => {
    for (let past = 0; past < ms; past += 50) await act(async () => jest.advanceTimersByTimeAsync(50));
  };
  await show({ menu: true, sheet: true });
  await show({ menu: true, sheet: true, form: true });
  expect(windows).toEqual(['menu', 'sheet', 'form']);

  await show(closed);
  await pass(3000);
  expect(windows).toEqual([]);

  await show({ menu: true });
  expect(windows).toEqual(['menu']);
  await show({ menu: false });
  await pass(400);
  expect(windows).toEqual([]);
  await act(async () => app.unmount());
});
