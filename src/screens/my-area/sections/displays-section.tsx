import type { MyAreaLayoutItem } from '@/api/configuration-files';
import { DisplaysCarousel } from '../displays-carousel/displays-carousel';
import { useAppSelector } from '@/store/hooks';

import { useSectionLoad } from '../my-area-context';
import { UnfilledSection } from '../unfilled-section';

export function DisplaysSection({ section }: { section: MyAreaLayoutItem }) {
  const { isLoading, hasFailed } = useSectionLoad(section);
  const hasDisplays = useAppSelector(({ remote }) => Boolean(remote.devices?.length));
  // An empty carousel invites people to pair a display, which is wrong while theirs haven't loaded.
  if (!hasDisplays && (isLoading || hasFailed)) return <UnfilledSection section={section} />;
  return <DisplaysCarousel layoutData={section} />;
}
