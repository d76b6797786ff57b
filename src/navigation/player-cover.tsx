import { createContext, type ReactNode, useState } from 'react';

/** Whether the open player covers the tabs and their screens. */
export const PlayerCover = createContext({ isCovered: false, setIsCovered: (_isCovered: boolean) => {} });

export function PlayerCoverProvider({ children }: { children: ReactNode }) {
  const [isCovered, setIsCovered] = useState(false);
  return <PlayerCover value={{ isCovered, setIsCovered }}>{children}</PlayerCover>;
}
