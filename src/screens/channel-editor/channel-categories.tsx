/*
 * Shows the chosen categories as chips, with a checklist of all categories that opens below them.
 * The selection belongs to the caller: pressing a chip or a row runs the same toggle, which passes
 * a new array to setData, and only the open state is kept here. The categories come from the store
 * and are loaded when it has none.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { loadCategories } from '@/actions/load-art-metadata';
import { AddCloseButton } from '@/components/controls/add-close-button';
import { Chip } from '@/components/controls/filters/chip';
import { CheckRow } from '@/components/forms/form/check-row';
import { FormHeading } from '@/components/forms/form/form-heading';
import { useLoadMissing } from '@/hooks/use-read';
import { holdsId, withoutId } from '@/models/by-id';
import type { Category } from '@/models/theme';
import { easeLayout } from '@/platform/eased-layout';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';

interface ChannelCategoriesProps {
  title: string;
  /** In the order in which they were chosen. */
  data: Category[];
  setData: (categories: Category[]) => void;
}

/** The media types of a channel, out of all that there are. */
export function ChannelCategories({ title, data, setData }: ChannelCategoriesProps) {
  const categories = useAppSelector(({ artMetadata }) => artMetadata.categories);
  const [isOpen, setIsOpen] = useState(false);

  useLoadMissing(!categories.length, loadCategories);

  // Returns a handler instead of running the change, so that the result of toggle can serve as
  // onPress. The add button calls that handler at once.
  const animated = (change: () => void) => () => {
    easeLayout();
    change();
  };
  const toggle = (category: Category) =>
    animated(() => {
      // Removing a chip or ticking a row closes the checklist, so it has to be opened again for
      // each further choice.
      setIsOpen(false);
      // Appending keeps the order of choosing: removing the first of 1, 2 and choosing it again
      // gives 2, 1.
      setData(holdsId(data, category.id) ? withoutId(data, category.id) : [...data, category]);
    });

  return (
    <View>
      <FormHeading>{title}</FormHeading>
      <View style={styles.chips}>
        {data.map((category) => (
          <Chip
            key={category.id}
            text={category.name}
            look="plain"
            onPress={toggle(category)}
            style={styles.chip}
          />
        ))}
        {!data.length && (
          <Chip
            text={translate('placeholders').mediaTypeExample}
            look="plain"
            style={[styles.chip, styles.example]}
          />
        )}
        <AddCloseButton
          expand={isOpen}
          setExpand={(expand) => animated(() => setIsOpen(expand))()}
          label={title}
          black={isOpen}
        />
      </View>
      {isOpen &&
        categories.map((category) => (
          <CheckRow
            key={category.id}
            label={category.name}
            isChecked={holdsId(data, category.id)}
            onPress={toggle(category)}
            scale={1}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  chip: { height: 32, marginHorizontal: 0, paddingHorizontal: 14, borderWidth: 0 },
  example: { opacity: 0.5 },
});
