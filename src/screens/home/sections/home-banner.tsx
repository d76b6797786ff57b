/*
 * Draws a banner that either acts by itself or, if the layout asks for it, opens a modal with the
 * list of banners.
 */
import { useState } from 'react';

import { Banner } from '@/components/cards/banner';
import { BannersModal } from '@/components/pages/banners-modal';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { translate } from '@/strings/translate';

/** A guide card of Home. Some open the list of all guides. */
export function HomeBanner({ data }: { data: DiscoverLayoutItem }) {
  // Declared before the early return, though a plain banner doesn't use it, so that the hook order
  // can't change with the data.
  const [isListOpen, setIsListOpen] = useState(false);
  if (!data.openBannersPopup) return <Banner data={data} from={translate('from').discover} />;
  return (
    <>
      <Banner data={data} onPress={() => setIsListOpen(true)} />
      <BannersModal isOpen={isListOpen} onClose={() => setIsListOpen(false)} />
    </>
  );
}
