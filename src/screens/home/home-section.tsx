/*
 * Renders one section of Home through the function that `SECTIONS` holds for its type, or nothing
 * if the type is unknown or hidden during a refresh. `isInView` goes to `SectionInView` and not
 * into the section's props.
 */
import { memo } from 'react';

import { PartBoundary } from '@/components/basics/part-boundary';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';

import { SectionInView } from './section-in-view';
import { HIDDEN_WHILE_REFRESHING, type SectionProps, SECTIONS, type SectionType } from './section-types';

interface HomeSectionProps extends SectionProps {
  isInView: boolean;
}

/**
 * `Object.hasOwn` leaves out inherited keys: a type named "toString" stays unknown.
 */
const isKnown = (type: DiscoverLayoutItem['type']): type is SectionType => Object.hasOwn(SECTIONS, type);

/** Memoised: every scroll changes which sections are in view, and only those need a new render. */
export const HomeSection = memo(function HomeSection({ isInView, ...section }: HomeSectionProps) {
  const { type } = section.data;
  if (!isKnown(type) || (section.isRefreshing && HIDDEN_WHILE_REFRESHING.includes(type))) return null;
  return (
    <SectionInView value={isInView}>
      <PartBoundary data={section.data}>{SECTIONS[type](section)}</PartBoundary>
    </SectionInView>
  );
});
