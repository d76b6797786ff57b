import { useLayoutEffect, useRef, useState } from 'react';
import { Text, type TextProps, useWindowDimensions } from 'react-native';
import { toSigns } from '@/strings/words';

/** One line that is cut in the middle. Phones do this themselves; browsers cut off the end. */
export function MiddleCutText({ style, ...props }: TextProps) {
  const { width } = useWindowDimensions();
  const text = useRef<Text>(null);
  const words = typeof props.children === 'string' ? props.children : '';
  const [cut, setCut] = useState({ words, width, endLength: 0 });
  if (cut.words !== words || cut.width !== width) setCut({ words, width, endLength: 0 });

  useLayoutEffect(() => {
    const { scrollWidth, clientWidth } = text.current as unknown as HTMLElement;
    if (scrollWidth <= clientWidth + 1) return;
    // Half of what fits.
    const endLength = Math.floor((toSigns(words).length * clientWidth) / scrollWidth / 2);
    setCut({ words, width, endLength });
  }, [words, width]);

  if (!cut.endLength) return <Text {...props} ref={text} style={style} />;
  const signs = toSigns(words);
  return (
    <Text {...props} ref={text} style={[style, { display: 'flex' }]}>
      <span style={{ overflow: 'hidden', textOverflow: 'ellipsis', whiteSpace: 'pre' }}>
        {signs.slice(0, -cut.endLength).join('')}
      </span>
      <span style={{ flexShrink: 0, whiteSpace: 'pre' }}>{signs.slice(-cut.endLength).join('')}</span>
    </Text>
  );
}
