/*
 * Shows a card's "more" button and the context menu of either the channel or the work, as
 * isChannel decides. The parent owns isOpen, and the button and the menu's onClose both report
 * through the same togglePopup. The menu is wrapped so that it mounts on its first opening, and
 * without a record for the chosen kind it stays empty.
 */
import { AWPopup } from '@/components/menus/artwork-popup/artwork-popup';
import { ChPopup } from '@/components/menus/channel-popup/channel-popup';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { BASE_COLORS } from '@/theme/colors';
import { isProcessing } from '@/view-models/artwork-media';

import { MoreButton } from './more-button';
import { OnceOpened } from './once-opened';

interface CardActionsProps {
  awInfo?: Artwork;
  chInfo?: Channel;
  context?: string;
  /** Shows the channel's menu, not the work's. */
  isChannel?: boolean;
  isOpen: boolean;
  togglePopup: () => void;
  isUserAuthorized?: boolean;
  isButtonVisible?: boolean;
}

/** A card's "more" button and its menu. */
export function CardActions({
  awInfo,
  chInfo,
  context,
  isChannel = false,
  isOpen,
  togglePopup,
  isUserAuthorized = true,
  isButtonVisible = true,
}: CardActionsProps) {
  // Only sets the button's colour: grey while a work is processing, though a press still opens the
  // menu. A channel's button is never grey.
  const isReady = isChannel || !isProcessing(awInfo?.status);
  const menu = { isOpen, onClose: togglePopup, context, isUserAuthorized };
  return (
    <>
      {isButtonVisible && (
        <MoreButton
          name={isChannel ? chInfo?.name : awInfo?.title}
          color={isReady ? BASE_COLORS.whiteBackground : BASE_COLORS.grey}
          onPress={togglePopup}
        />
      )}
      <OnceOpened isOpen={isOpen}>
        {isChannel
          ? chInfo && <ChPopup data={chInfo} {...menu} />
          : awInfo && <AWPopup awInfo={awInfo} chInfo={chInfo} {...menu} />}
      </OnceOpened>
    </>
  );
}
