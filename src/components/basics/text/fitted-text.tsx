import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';

const STEP = 0.05;
const SMALLEST = 0.5;

/** Letters may protrude slightly from a tight line; an extra line exceeds this tolerance by far. */
const overflows = ({ scrollWidth, clientWidth, scrollHeight, clientHeight }: HTMLElement, fontSize: number) =>
  scrollWidth > clientWidth + 1 || scrollHeight > clientHeight + fontSize / 2;

/** Shrinks the text until it fits. Phones do this themselves, browsers don't. */
export function FittedText({ style, minimumFontScale = SMALLEST, ...props }: TextProps) {
  const { children } = props;
  const text = useRef<Text>(null);
  const [fit, setFit] = useState({ children, scale: 1 });
  if (fit.children !== children) setFit({ children, scale: 1 });
  const { fontSize = 14, lineHeight } = StyleSheet.flatten(style) ?? {};

  useLayoutEffect(() => {
    const element = text.current as unknown as HTMLElement;
    const isCut = overflows(element, fontSize * fit.scale);
    // A browser would show an ellipsis even if less than a pixel is missing.
    element.style.textOverflow = isCut ? '' : 'clip';
    if (isCut && fit.scale > minimumFontScale) setFit({ children, scale: fit.scale - STEP });
  }, [children, fit, fontSize, minimumFontScale]);

  // With more room, as in a wider window, the full size may fit again.
  useEffect(() => {
    const element = text.current as unknown as HTMLElement;
    let width = element.clientWidth;
    const observer = new ResizeObserver(() => {
      const hasGrown = element.clientWidth > width;
      if (element.clientWidth !== width) {
        setFit((current) => ({ ...current, scale: hasGrown ? 1 : current.scale }));
      }
      width = element.clientWidth;
    });
    observer.observe(element);
    return () => observer.disconnect();
  }, []);

  const size = { fontSize: fontSize * fit.scale, lineHeight: lineHeight && lineHeight * fit.scale };
  return <Text {...props} ref={text} style={[style, fit.scale < 1 && size]} />;
}
