/*
 * Joins the form of one work with saving, deleting, changing its file and leaving the page. The
 * form is measured against `bases`; from that come `hasChanges`, which arms the leave guard and
 * blocks a change of file, and `canSave`. A successful save first spreads the new record through
 * the app and then closes the editor; deletion ends in the same `close`.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { askToDeleteArtwork } from '@/actions/own-lists/delete-artwork';
import { saveEdits } from '@/actions/save-edits';
import { getArtworkData, getArtworkToEdit } from '@/api/content';
import { createNewArtwork } from '@/api/editing';
import { toErrorText } from '@/api/reply';
import { useFormValues } from '@/hooks/use-form-values';
import { useLeaveGuard } from '@/hooks/use-leave-guard';
import { useOneRun } from '@/hooks/use-one-run';
import { usePlace } from '@/hooks/use-place';
import { APP_CONTEXTS } from '@/models/app-contexts';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { closePage } from '@/routes/close-routes';
import { NavigationService } from '@/routes/navigation-service';
import type { Way } from '@/routes/place';
import type { RouteParams } from '@/routes/route-params';
import { tellChanged } from '@/store/tell-news';
import { translate } from '@/strings/translate';

import { judgeForm, toArtworkForm, toArtworkRecord, toEditedArtwork } from './artwork-form';

export type EditArtworkParams = RouteParams['EditArtwork'];

export type ArtworkFields = Pick<
  ReturnType<typeof useFormValues<ReturnType<typeof toArtworkForm>>>,
  'values' | 'set' | 'changed'
>;

const { MY_AREA_PORTFOLIO, MY_AREA_VAULT } = APP_CONTEXTS.MY_AREA;

/** The full pages of a work. Anywhere else, the editor was opened from a card's menu. */
const ARTWORK_PAGES = ['Artwork', 'ArtworksCarousel'] as const;

/** The form of one of the user's works, and its actions. */
export function useArtworkEditor({ data: artwork, context }: EditArtworkParams) {
  const { key } = useRoute();
  // The initializer runs on the first render only, so a later change of the `artwork` param
  // doesn't reset what the user has typed.
  const [bases, setBases] = useState(() => [toArtworkForm(artwork)]);
  const form = useFormValues(bases);
  const { hasChanges, canSave } = judgeForm(form);
  const { leave, withoutAsking } = useLeaveGuard(hasChanges);
  const { here } = usePlace();
  const { isRunning: isSaving, run } = useOneRun();

  /**
   * Closes the editor and goes back to the work's page or, without one, to the list. Only closes it if the
   * user has left meanwhile.
   */
  const close = (leadOn: (way: Way, page: (typeof ARTWORK_PAGES)[number]) => void) => {
    // Has to be read before the editor closes, while the editor can still be the current place.
    const way = here();
    // On deletion the form may still hold unsaved edits, for which the leave guard would otherwise
    // step in.
    withoutAsking(() => closePage(key));
    if (!way) return;
    // Looked up after closing, so this is the page that lay below the editor, not the editor
    // itself.
    const page = ARTWORK_PAGES.find((name) => name === NavigationService.getCurrentRoute()?.routeName);
    if (page) leadOn(way, page);
    else way.navigate(context === MY_AREA_VAULT ? 'MyVault' : 'MyPortfolio');
  };

  const save = async () => {
    const sent = await saveEdits({
      edited: form.values,
      bases,
      setBases,
      read: () => getArtworkToEdit(artwork.id),
      toForm: toArtworkForm,
      send: (now, values) => createNewArtwork(toArtworkRecord(now, values, form.changed)),
    });
    if (!sent) return;
    const { reply } = sent;

    const { message: title, someErrorHappened } = translate('alerts');
    // Either text may be missing. Dropping the empty ones lets `notes.length` tell whether the
    // reply explained itself; a successful reply can carry notes too, and they are shown as well.
    const notes = [reply?.message?.text, reply?.errors && toErrorText(reply.errors)].filter(Boolean);
    if (reply?.data) {
      showShortToast(translate('toastMessages').toastRequestSuccessfully);
      // Updates all other copies of the record in the app, even if it can't be loaded again.
      tellChanged('artwork', artwork.id, toEditedArtwork(sent.stored, sent.form));
      // Not awaited, so the editor closes without waiting for the reload.
      void getArtworkData(artwork.id);
      close((way, page) => way.navigate(page));
    } else if (!notes.length) {
      showShortToast(someErrorHappened);
    }
    notes.forEach((note) => systemAlert(title, note));
  };

  // Passes on the title as it stands in the form, even if unsaved. Afterwards a work's page is
  // left with `back`, as its work is gone.
  const askToDelete = () =>
    askToDeleteArtwork({ ...artwork, title: form.values.title }, () => close((way) => way.back()));

  const changeFile = () => {
    if (hasChanges) return showShortToast(translate('toastMessages').toastSaveData);
    // For another context, or none, `uploadFrom` is undefined.
    const places: Partial<Record<string, 'portfolio' | 'vault'>> = {
      [MY_AREA_PORTFOLIO]: 'portfolio',
      [MY_AREA_VAULT]: 'vault',
    };
    NavigationService.navigate('AWUploadWebView', {
      artworkID: artwork.id,
      uploadFrom: places[context ?? ''],
    });
  };

  return { form, canSave, isSaving, save: () => run(save), leave, askToDelete, changeFile };
}
