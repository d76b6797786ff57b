/** Whether the screen is being recorded or mirrored. Only iOS tells. */
export const useIsCaptured = (): boolean => false;
