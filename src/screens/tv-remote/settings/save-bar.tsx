import { StyleSheet, View } from 'react-native';

import { ActionButton } from '@/components/controls/action-button';
import { RemoteLockTouchable } from '@/components/displays/remote-lock/remote-lock-touchable';
import { useFormEdge } from '@/components/forms/form/use-form-edge';
import { translate } from '@/strings/translate';

interface SaveBarProps {
  isSaving: boolean;
  /** Also asks for the lock code if only content is locked. */
  content?: boolean;
  onSave: () => void;
}

/** Save button below pages whose edits are saved together. */
export function SaveBar({ isSaving, content, onSave }: SaveBarProps) {
  const { inset } = useFormEdge();
  const text = translate('buttons').saveSettings;
  return (
    <View style={{ marginBottom: inset }}>
      <RemoteLockTouchable setting content={content} aria-label={text} disabled={isSaving} onPress={onSave}>
        <ActionButton useView text={text} loading={isSaving} containerStyles={styles.bar} />
      </RemoteLockTouchable>
    </View>
  );
}

// Not absolute, so that the touchable around it gets the same size.
const styles = StyleSheet.create({ bar: { position: 'relative' } });
