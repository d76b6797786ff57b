import type { ReactElement, ReactNode } from 'react';

import type { MyAreaLayoutItem } from '@/api/configuration-files';
import { LANGUAGE } from '@/strings/translate';

import { CardStrip, SectionBand } from './card-strip';
import { useSectionLoad } from './my-area-context';
import { type PlaceholderShape, UnfilledSection } from './unfilled-section';

const DEFAULT_LIMIT = 15;

interface ListSectionProps<Item> {
  section: MyAreaLayoutItem;
  /** The whole list as the store holds it; the section shows its beginning. */
  items: Item[];
  getKey: (item: Item) => string;
  /** Cards may differ with the number of those that are shown. */
  renderCard: (item: Item, shown: Item[]) => ReactElement;
  /** Ends a full strip. */
  more?: ReactElement;
  onShowAll: () => void;
  /** How much there is in all, under the cards. */
  renderCounter: (shown: Item[]) => ReactNode;
  /** What stands in place of an empty list; nothing unless given. */
  empty?: ReactNode;
  /** The shape of the placeholders. */
  placeholder?: PlaceholderShape;
}

/** The first entries of one of the person's own lists, and each wait and failure on the way to them. */
export function ListSection<Item>({
  section,
  items,
  getKey,
  renderCard,
  more,
  onShowAll,
  renderCounter,
  empty = null,
  placeholder,
}: ListSectionProps<Item>) {
  const { isLoading, hasFailed } = useSectionLoad(section);
  const shown = items.slice(0, section.limit ?? DEFAULT_LIMIT);

  if (!shown.length && !hasFailed && !isLoading) return empty;
  if (!shown.length) {
    return (
      <UnfilledSection section={section} placeholder={placeholder} onShowAll={onShowAll}>
        {renderCounter(shown)}
      </UnfilledSection>
    );
  }
  return (
    <>
      <CardStrip
        title={section.title?.[LANGUAGE]}
        icon={section.icon}
        onShowAll={onShowAll}
        items={shown}
        getKey={getKey}
        renderCard={(item) => renderCard(item, shown)}
        end={shown.length === section.limit ? more : undefined}
      />
      {renderCounter(shown)}
      <SectionBand />
    </>
  );
}
