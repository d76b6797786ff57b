/*
 * Shows a mood or moment as a picture tile and, on a tap, fetches its channel before opening the
 * tour. The fetch goes through `useOneRun`, whose running state makes the tile busy and so
 * disabled until it ends.
 */
import { openMoodsMomentsTour } from '@/actions/open-art-tour';
import { showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { getChannelData } from '@/api/content';
import { PictureTile } from '@/components/cards/picture-tile/picture-tile';
import { useOneRun } from '@/hooks/use-one-run';
import { ANALYTICS_ORIGINS } from '@/messaging/analytics/names';
import { rememberPlace } from '@/routes/place';
import type { MoodOrMoment } from '@/store/art-metadata';
import { translate } from '@/strings/translate';

interface MoodsMomentsCardProps {
  data: MoodOrMoment;
  cardWidth: number;
  /** For analytics. */
  origin?: string;
}

/** A mood or a moment; opens the art tour through its works. */
export function MoodsMomentsCard({
  data: { id, thumbnailPath, text, textColor, amount },
  cardWidth,
  origin = ANALYTICS_ORIGINS.MOODS_AND_MOMENTS_CARD,
}: MoodsMomentsCardProps) {
  const { isRunning: isBusy, run } = useOneRun();

  // The place is remembered before the await, since the person may navigate during the fetch. The
  // tour opens only if `here()` still agrees afterwards, whereas the alert for a missing channel
  // doesn't depend on the place.
  const open = async () => {
    const here = rememberPlace();
    const channel = await getChannelData(id, 1);
    if (!channel) void showSomeErrorHappenedAlert();
    else if (here()) openMoodsMomentsTour(channel, origin);
  };

  return (
    <PictureTile
      uri={thumbnailPath}
      name={text}
      nameColor={textColor}
      detail={amount ? `${amount} ${translate('titles').artworks.toLowerCase()}` : undefined}
      width={cardWidth}
      isBusy={isBusy}
      onPress={() => run(open)}
    />
  );
}
