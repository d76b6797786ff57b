/*
 * Takes a keyword from the field or from a suggestion, cleans it, checks it against the existing
 * ones and hands it to `onAdd`. Typing feeds two states: `text` is the cleaned form that the field
 * shows, `typed` the raw one that triggers the request for suggestions. Picking a suggestion
 * changes only `text`, so it starts no request. After a keyword is added, both are emptied.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { getTags } from '@/api/editing';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { RegInput } from '@/components/forms/form/reg-input';
import type { Tag } from '@/models/artwork';
import { showFocusedField } from '@/platform/keyboard';
import { systemAlert } from '@/platform/system-alert';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { findTagFault, MAX_TAGS, sanitizeTag } from './tags';

interface NewTagProps {
  tags: Tag[];
  onAdd: (tag: Tag) => void;
}

/** Debounce of the request for suggestions. */
const PAUSE_MS = 1000;

/**
 * With `li` typed at 0 ms and `lig` at 500 ms, only `lig` is requested, at 1500 ms. The setter is
 * returned as well, so that the caller can empty the list at once.
 */
function useSuggestions(typed: string) {
  const [suggestions, setSuggestions] = useState<string[]>([]);
  useEffect(() => {
    if (typed.length < 2) return;
    let isOutdated = false;
    const timer = setTimeout(async () => {
      setSuggestions([]);
      const found = await getTags(typed);
      // Clearing the timer can't stop a request that is already under way, so the flag drops its
      // late answer. A missing answer counts as an empty list.
      if (!isOutdated) setSuggestions(found?.map(({ Tag: { name } }) => name) ?? []);
    }, PAUSE_MS);
    return () => {
      isOutdated = true;
      clearTimeout(timer);
    };
  }, [typed]);
  return [suggestions, setSuggestions] as const;
}

export function NewTag({ tags, onAdd }: NewTagProps) {
  const [styles, accentColor] = useStyles(createStyles);
  const [text, setText] = useState('');
  const [typed, setTyped] = useState('');
  const [fault, setFault] = useState<string>();
  const [suggestions, setSuggestions] = useSuggestions(typed);

  /** An empty field keeps its last error. */
  const judge = (wanted: string) => {
    const newFault = wanted ? findTagFault(wanted, tags) : fault;
    setFault(newFault);
    // Returned because the state changes only with the next render, too late for `add` to read it.
    return newFault;
  };
  // Judges the raw text, including characters that the cleaning removes from the field.
  const type = (wanted: string) => {
    setTyped(wanted);
    setText(sanitizeTag(wanted));
    judge(wanted);
  };
  // Cleans before it judges: `light art` from the service becomes `light_art` first.
  const pick = (name: string) => {
    const clean = sanitizeTag(name);
    setText(clean);
    judge(clean);
  };

  const add = () => {
    const texts = translate('alerts');
    const trimmed = text.trim();
    // Checked first, so a full list is reported even when the field is empty. The setter's call is
    // returned just to leave early.
    if (tags.length >= MAX_TAGS) return setFault(texts.keywordLimit);
    if (trimmed.length < 2) {
      setText(trimmed);
      return setFault(texts.shortKeyword);
    }
    const newFault = judge(text);
    // `fault` is the one already on show, and it blocks the keyword even if the cleaned text
    // passes the new check. The alert prefers it for the same reason.
    if (fault || newFault) return systemAlert(texts.error, (fault ?? newFault)?.trim());
    onAdd({ text: sanitizeTag(text) });
    setText('');
    // Also cancels a pending request through the effect's cleanup; otherwise suggestions could
    // appear for the keyword just added.
    setTyped('');
    setSuggestions([]);
  };

  // `submitBehavior` keeps the focus after Enter, so the next keyword can follow.
  // `keyboardShouldPersistTaps` lets the first tap on a suggestion pick it instead of only closing
  // the keyboard. Focusing judges the text again, since `tags` may have changed.
  return (
    <View style={styles.area}>
      <RegInput
        placeholder={translate('placeholders').enterKeywords}
        value={text}
        onChangeText={type}
        onFocus={() => setFault(text ? findTagFault(text, tags) : undefined)}
        onSubmitEditing={add}
        submitBehavior="submit"
        autoCapitalize="none"
        autoCorrect={false}
        error={fault?.trim()}
        icon={<Icon name="plus" size={32} color={accentColor} />}
        iconLabel={translate('controls').addKeyword}
        onPress={add}
      />
      {suggestions.length > 0 && (
        <ScrollView
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          onLayout={({ nativeEvent }) => showFocusedField(nativeEvent.layout.height)}
          style={styles.suggestions}
        >
          {suggestions.map((name) => (
            <PressableOpacity key={name} onPress={() => pick(name)} style={styles.suggestion}>
              <Text style={styles.suggestionText}>{name}</Text>
            </PressableOpacity>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * The list of suggestions scrolls once it is taller than 290.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    area: { marginTop: 10 },
    suggestions: {
      width: '50%',
      maxHeight: 290,
      marginTop: 8,
      borderRadius: 8,
      backgroundColor: colors.componentBackground,
    },
    suggestion: { paddingHorizontal: 12, paddingVertical: 10 },
    suggestionText: { fontFamily: FONTS.medium, fontSize: 15, color: colors.text },
  });
