import { type ReactNode, useEffect, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { useIsSectionInView } from '../section-in-view';

/** In milliseconds. A plain view gets no visibility events, so its position is measured repeatedly. */
const INTERVAL = 400;

interface WhileSeenProps {
  children: (isSeen: boolean) => ReactNode;
}

/** Tells its content whether its middle is on screen; for tall cards in a column. */
export function WhileSeen({ children }: WhileSeenProps) {
  const isSectionInView = useIsSectionInView();
  const { height: windowHeight } = useWindowDimensions();
  const part = useRef<View>(null);
  const [isOnScreen, setIsOnScreen] = useState(false);

  useEffect(() => {
    if (!isSectionInView) return;
    const look = () =>
      part.current?.measureInWindow((_x, y, _width, height) => {
        const middle = y + height / 2;
        setIsOnScreen(middle > 0 && middle < windowHeight);
      });
    look();
    const timer = setInterval(look, INTERVAL);
    return () => clearInterval(timer);
  }, [isSectionInView, windowHeight]);

  return <View ref={part}>{children(isSectionInView && isOnScreen)}</View>;
}
