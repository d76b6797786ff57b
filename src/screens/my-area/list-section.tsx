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
  /** Also gets all the items shown, as cards may depend on their number. */
  renderCard: (item: Item, shown: Item[]) => ReactElement;
  /** The last card of a full strip. */
  more?: ReactElement;
  onShowAll: () => void;
  /** The total, under the cards. */
  renderCounter: (shown: Item[]) => ReactNode;
  /** Shown for an empty list. */
  empty?: ReactNode;
  /** The shape of the placeholders. */
  placeholder?: PlaceholderShape;
}

/** The first entries of one of the user's own lists, with its loading and failure states. */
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
