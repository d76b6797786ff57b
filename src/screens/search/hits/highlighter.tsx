import { findAll } from 'highlight-words-core';
import type { StyleProp, TextProps, TextStyle } from 'react-native';

import { Text } from '@/components/basics/text/text';

/** Whether any of the words stands in the text. No words stand nowhere. */
export const containsWords = (text: string, searchWords: string[]) =>
  findChunks(text, searchWords).some(({ highlight }) => highlight);

/** The words count as they are written, whatever signs are in them. */
const findChunks = (textToHighlight: string, searchWords: string[]) =>
  findAll({ textToHighlight, searchWords, autoEscape: true });

interface HighlighterProps extends TextProps {
  textToHighlight: string;
  searchWords: string[];
  highlightStyle: StyleProp<TextStyle>;
}

/** A text in which the searched words are marked. */
export function Highlighter({ textToHighlight, searchWords, highlightStyle, ...text }: HighlighterProps) {
  return (
    <Text {...text}>
      {findChunks(textToHighlight, searchWords).map(({ start, end, highlight }) => {
        const part = textToHighlight.slice(start, end);
        return highlight ? (
          <Text key={start} style={highlightStyle}>
            {part}
          </Text>
        ) : (
          part
        );
      })}
    </Text>
  );
}
