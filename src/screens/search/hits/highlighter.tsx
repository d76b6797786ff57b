import { findAll } from 'highlight-words-core';
import type { StyleProp, TextProps, TextStyle } from 'react-native';

import { Text } from '@/components/basics/text/text';

/** Whether the text contains any of the words; false without words. */
export const containsWords = (text: string, searchWords: string[]) =>
  findChunks(text, searchWords).some(({ highlight }) => highlight);

/** Escaped: the words are plain text, not regular expressions. */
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
