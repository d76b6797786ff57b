/*
 * Shows what surrounds a list: screen headers with counters, filters and buttons, the placeholders
 * for empty lists, and carousel titles with their add buttons. Only the filter choice is kept in
 * state; the rest is fixed.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { AddContentButton } from '@/components/controls/add-content-button';
import { ScreenHeader } from '@/components/headers/screen-header/screen-header';
import { CarouselHeader } from '@/components/lists/carousel-header';
import { NoContent } from '@/components/lists/no-content';
import { APP_CONTEXTS } from '@/models/app-contexts';
import { MY_AREA_VAULT_FILTERS, type FilterChip } from '@/models/my-area-filters';

/**
 * These contexts tell the shared header and add button which area they serve, so one component can
 * be shown for both vault and displays.
 */
const { MY_AREA_VAULT, MY_AREA_DISPLAYS } = APP_CONTEXTS.MY_AREA;
const nothing = () => {};

/**
 * The first header is controlled: it receives the chosen filter and its setter, and null means
 * that none is chosen yet. The second gets no filter props and shows the bottom and right buttons
 * instead.
 */
export function ScreenHeaders() {
  const [filter, setFilter] = useState<FilterChip | null>(null);
  return (
    <>
      <ScreenHeader
        title="Vault & NFT"
        counter="36 Artworks"
        context={MY_AREA_VAULT}
        filtersData={MY_AREA_VAULT_FILTERS}
        selectedFilter={filter}
        setSelectedFilter={setFilter}
      />
      <ScreenHeader
        title="Saved Artworks"
        counter="216 Artworks"
        bottomButtonIcon="play"
        bottomButtonText="Play All Saved"
        onBottomButtunPress={nothing}
        rightIconName="user-plus"
        onRightButtonPress={nothing}
      />
    </>
  );
}

export const EmptyLists = () => (
  <>
    <NoContent contentType="displays" additionalButton />
    <NoContent contentType="vault" />
  </>
);

export const Sections = () => (
  <View style={{ gap: 20 }}>
    <CarouselHeader title="My Displays" icon="display" onPress={nothing} />
    <CarouselHeader title="My Portfolio" />
    <AddContentButton context={MY_AREA_DISPLAYS} />
    <AddContentButton context={MY_AREA_VAULT} />
  </View>
);
