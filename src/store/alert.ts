import type { ImageSourcePropType, StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';

import type { IconName } from '@/theme/icon-names';

import { createAction, createReducer } from './build-slice';

export interface AlertButton {
  text: string;
  onPress?: () => void;
  buttonStyles?: StyleProp<ViewStyle>;
  buttonTextStyles?: StyleProp<TextStyle>;
}

export interface AlertFirstButton extends Omit<AlertButton, 'text' | 'onPress'> {
  /** "OK" when absent. */
  text?: string;
  icon?: IconName;
  /** Gets what was typed into the alert's input. */
  onPress?: (text: string) => void;
}

/** By position; null skips one. */
export type AlertButtons = [
  first?: AlertFirstButton | null,
  second?: AlertButton | null,
  third?: AlertButton | null,
  doNotShowAgain?: { state?: boolean; onPress?: () => void } | null,
  /** Runs whichever way the alert is closed. */
  whenClosed?: { onPress?: () => void } | null,
];

export interface AlertOptions {
  icon?: IconName;
  iconBackground?: string;
  iconSize?: number;
  iconColor?: string;
  /** A picture in place of the icon. */
  imageSource?: ImageSourcePropType;
  titleStyles?: StyleProp<TextStyle>;
  subtitleStyles?: StyleProp<TextStyle>;
  hideXButton?: boolean;
  contentType?: string;
  input?: {
    inputProps?: TextInputProps;
    /** The first button is enabled only for a valid text. */
    validationFunciton: (text: string) => boolean;
    validationError?: string;
  };
}

/** An absent title or subtitle shows the text of an unexpected error; a null subtitle shows none. */
export type AlertEntry = [
  title?: string,
  subtitle?: string | null,
  buttons?: AlertButtons,
  options?: AlertOptions,
  /** Small print that tells support where the alert came from. */
  context?: string | null,
];

export interface AlertState {
  currentAlert: AlertEntry | null;
  queue: AlertEntry[];
}

const initialState: AlertState = { currentAlert: null, queue: [] };

export const showAlert = createAction('SHOW_ALERT', (...entry: AlertEntry) => entry);
export const closeAlert = createAction('CLOSE_ALERT');

export const alertReducer = createReducer(initialState, (on) => {
  on(showAlert, (state, entry) => {
    const { currentAlert, queue } = state;
    if (!currentAlert) return { currentAlert: entry, queue };
    // Skips a repeat of the shown alert: several requests may fail together.
    const isShown = currentAlert[0] === entry[0] && currentAlert[1] === entry[1];
    return isShown ? state : { currentAlert, queue: [...queue, entry] };
  });
  on(closeAlert, ({ queue: [next = null, ...waiting] }) => ({ currentAlert: next, queue: waiting }));
});
