import type { ImageSourcePropType } from 'react-native';

import type { Channel } from '@/models/channel';
import type { DisplayDevice } from '@/models/display';
import type { FollowedMember } from '@/models/member';
import type { IconName } from '@/theme/icon-names';

import { createAction, createReducer } from './build-slice';
import { reset } from './reset';

export interface ToastEntry {
  /** Decides what a press on the toast does. */
  type?: string;
  text?: string;
  /** A line under the text that can be pressed. */
  actionText?: string;
  icon?: IconName;
  iconBackground?: string;
  iconColor?: string;
  /** A round picture in place of the icon. */
  image?: ImageSourcePropType;
  /** Neither the toast nor its action line answers presses. */
  disabledAction?: boolean;
  /** It stays until the person dismisses it. */
  disableAutoHide?: boolean;
  /** Milliseconds on screen; 5000 when absent. */
  appearanceTime?: number;
  isAppearFromTop?: boolean;
  /** Leaves the save bar of a settings page free. */
  isAboveSaveBar?: boolean;
  /** The height follows the text. */
  unlimitedHeight?: boolean;
  isFromArtTour?: boolean;
  /** Where it was raised, as in `APP_CONTEXTS`. */
  context?: string;

  /** Whether it tells how an order of a work has ended. */
  isAboutOrder?: boolean;

  /** What a press opens or acts on. */
  playlist?: Channel;
  artcast?: Channel;
  device?: DisplayDevice;
  artistData?: FollowedMember;
}

export interface ToastState {
  currentToast: ToastEntry | null;
  queue: ToastEntry[];
}

const initialState: ToastState = { currentToast: null, queue: [] };

export const showToast = createAction<ToastEntry>('SHOW_TOAST');
export const showNextToast = createAction('SHOW_NEXT_TOAST');
/** Takes away all that would leave by themselves; those that people must close stay. */
export const clearPassingToasts = createAction('CLEAR_PASSING_TOASTS');
/** Takes away what was said of orders. */
export const clearOrderToasts = createAction('CLEAR_ORDER_TOASTS');

function keepToasts({ currentToast, queue }: ToastState, isKept: (toast: ToastEntry) => unknown): ToastState {
  const [next = null, ...waiting] = [currentToast ?? [], queue].flat().filter(isKept);
  return { currentToast: next, queue: waiting };
}

export const toastReducer = createReducer(initialState, (on) => {
  on(showToast, ({ currentToast, queue }, entry) =>
    currentToast ? { currentToast, queue: [...queue, entry] } : { currentToast: entry, queue },
  );
  on(showNextToast, ({ queue: [next = null, ...waiting] }) => ({ currentToast: next, queue: waiting }));
  on(clearPassingToasts, (state) => keepToasts(state, ({ disableAutoHide }) => disableAutoHide));
  on(clearOrderToasts, (state) => keepToasts(state, ({ isAboutOrder }) => !isAboutOrder));
  // They would wait for whoever signs in next.
  on(reset, (state) => keepToasts(state, ({ disableAutoHide }) => !disableAutoHide));
});
