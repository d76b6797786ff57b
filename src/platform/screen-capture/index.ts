/** Whether the screen is being recorded or mirrored. Only iOS reports it. */
export const useIsCaptured = (): boolean => false;
