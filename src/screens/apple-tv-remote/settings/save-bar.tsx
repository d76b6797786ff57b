import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ActionButton } from '@/components/controls/action-button';
import { RemoteLockTouchable } from '@/components/displays/remote-lock/remote-lock-touchable';
import { translate } from '@/strings/translate';

interface SaveBarProps {
  isSaving: boolean;
  /** The display asks for its code also where only its content is locked. */
  content?: boolean;
  onSave: () => void;
}

/** Below the pages that keep changes until they are saved together. */
export function SaveBar({ isSaving, content, onSave }: SaveBarProps) {
  const { bottom } = useSafeAreaInsets();
  const text = translate('buttons').saveSettings;
  return (
    <View style={{ marginBottom: bottom }}>
      <RemoteLockTouchable setting content={content} aria-label={text} disabled={isSaving} onPress={onSave}>
        <ActionButton useView text={text} loading={isSaving} containerStyles={styles.bar} />
      </RemoteLockTouchable>
    </View>
  );
}

// The control around it has to be as large.
const styles = StyleSheet.create({ bar: { position: 'relative' } });
