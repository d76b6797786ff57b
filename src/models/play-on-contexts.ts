/** Where the flow that sends art to a screen was opened; it decides what the flow sends. */
export const PLAY_ON_MODAL_CONTEXTS = {
  /** These send the artwork. */
  ARTWORK: 'ARTWORK',
  AW_POPUP: 'AW_POPUP',
  ART_TOUR: 'ART_TOUR',
  /** These send the channel. */
  ARTCAST: 'ARTCAST',
  CATALOG: 'CATALOG',
  CH_POPUP: 'CH_POPUP',
  /** These send what the player inside the app holds. */
  COLLAPSED_PLAYER: 'COLLAPSED_PLAYER',
  EXPANDED_PLAYER: 'EXPANDED_PLAYER',
  /** Sends an artwork, or a channel when the item carries a channel's `type`. */
  ADD_TO: 'ADD_TO',
  /** Sends nothing: the screen was only just paired. */
  READY_TO_PLAY: 'READY_TO_PLAY',
} as const;

export type PlayOnModalContext = keyof typeof PLAY_ON_MODAL_CONTEXTS;

/** What the flow does with the content. */
export const PLAY_ON_ACTIONS = { PLAY_ON: 'PLAY_ON', ADD_TO_QUEUE: 'ADD_TO_QUEUE' } as const;

export type PlayOnAction = keyof typeof PLAY_ON_ACTIONS;
