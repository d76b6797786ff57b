import { useNavigation } from '@react-navigation/native';
import isEqual from 'fast-deep-equal';
import { useEffect, useRef, useState } from 'react';

import { keepUserData } from '@/actions/account/keep-user-data';
import { readOwnRecord, refreshUser, withOwnRecord } from '@/actions/account/refresh-user';
import { saveEdits } from '@/actions/save-edits';
import { sayRefusal } from '@/actions/say-refusal';
import { updateData } from '@/api/profile';
import { isAccepted } from '@/api/reply';
import { useFormValues } from '@/hooks/use-form-values';
import { useLeaveGuard } from '@/hooks/use-leave-guard';
import { useOneRun } from '@/hooks/use-one-run';
import type { User } from '@/models/member';
import { showShortToast } from '@/platform/short-toast';
import { NavigationService } from '@/routes/navigation-service';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

import { hasRequired, type ProfileForm, toChanges, toProfileForm } from './profile-form';

/** A hidden member can't be found after the address was changed on another device: gives the record at hand. */
async function readToEdit() {
  const user = await readOwnRecord();
  return user && !('id' in user) ? (store.getState().userData as User) : user;
}

/** Of a record that couldn't be read again, only the changes are sent: the service keeps the rest. */
function send(user: User, values: ProfileForm, bases: ProfileForm[]) {
  const held = store.getState().userData;
  const changes = toChanges(values);
  if (user !== held) return updateData(withOwnRecord(held, user), changes);
  const befores: Partial<Record<string, unknown>>[] = bases.map(toChanges);
  const changed = Object.entries(changes).filter(([field, value]) =>
    befores.some((before) => value !== before[field]),
  );
  return updateData({}, Object.fromEntries(changed));
}

/** The signed-in person's profile as a form, and its saving. */
export function useProfileEditor() {
  const navigation = useNavigation();
  const [bases, setBases] = useState(() => [toProfileForm(store.getState().userData)]);
  const form = useFormValues(bases);
  const hasChanges = form.changed.length > 0;
  const { leave, withoutAsking } = useLeaveGuard(hasChanges);
  const { isRunning: isSaving, run } = useOneRun();
  const newestValues = useRef(form.values);
  useEffect(() => {
    newestValues.current = form.values;
  }, [form.values]);

  const save = async () => {
    if (!(await form.confirm())) return;
    const sent = await saveEdits({
      edited: form.values,
      bases,
      setBases,
      read: readToEdit,
      toForm: toProfileForm,
      send: (user, values) => send(user, values, bases),
    });
    if (!sent) return;
    if (!isAccepted(sent.reply)) return sayRefusal(sent.reply);
    // Keeps what was sent, even if the updated record can't be loaded.
    await keepUserData(toChanges(sent.form));
    await refreshUser();
    setBases([form.values]);
    showShortToast(translate('toastMessages').toastRequestSuccessfully);
    // Stays open if the person has left or typed more during the save.
    if (!navigation.isFocused() || !isEqual(newestValues.current, form.values)) return;
    withoutAsking(() => NavigationService.navigate('MyAreaTabs', { action: 'update' }));
  };

  return {
    form,
    canSave: hasChanges && !form.invalid.length && hasRequired(form.values),
    isSaving,
    save: () => run(save),
    leave,
  };
}
