import { useState } from 'react';

import { isHiddenFromViewer } from '@/actions/own-lists/channel-subscription';
import { toggleArtcastSubscription } from '@/actions/own-lists/toggle-artcast-subscription';
import { SimilarContent } from '@/components/cards/similar-content/similar-content';
import { Keywords } from '@/components/controls/keywords/keywords';
import { useOneRun } from '@/hooks/use-one-run';
import { getRelatedTags } from '@/view-models/channel';

import { ArtcastButtons } from './artcast-buttons';
import { ChannelPage } from './channel-page';
import { RemovalQuestion } from './removal-question';
import { useChannelPage } from './use-channel-page';

/** An artcast or a playlist. */
export function Artcast() {
  const page = useChannelPage();
  const { channel, context, isLoaded, isSignedIn, isTransfer, setLeaveOrigin } = page;
  const { isRunning: isBusy, run } = useOneRun();
  const [isRemoving, setIsRemoving] = useState(false);

  const toggleSubscription = (origin?: string) =>
    run(() =>
      toggleArtcastSubscription(channel, {
        transfer: page.transferParams,
        origin: origin ?? page.origin,
        setLeaveOrigin,
        isUserAuthorized: isSignedIn,
        onRemoved: () => setIsRemoving(false),
        run,
      }),
    );

  const hasSimilarContent = isLoaded && !isTransfer && isSignedIn;
  return (
    <>
      <ChannelPage
        page={page}
        toggleSubscription={(origin) => void toggleSubscription(origin)}
        buttons={
          <ArtcastButtons
            page={page}
            isBusy={isBusy}
            onSave={() => void toggleSubscription()}
            // For a hidden one, the action asks another question.
            onRemove={() => (isHiddenFromViewer(channel) ? void toggleSubscription() : setIsRemoving(true))}
          />
        }
        keywords={!isTransfer && <Keywords data={getRelatedTags(channel)} isUserAuthorized={isSignedIn} />}
        foot={
          hasSimilarContent && (
            <SimilarContent context={context} channelData={channel} setLeaveOrigin={setLeaveOrigin} />
          )
        }
      />
      <RemovalQuestion
        isOpen={isRemoving}
        onClose={() => setIsRemoving(false)}
        onApply={() => void toggleSubscription()}
      />
    </>
  );
}
