import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { copyText } from '@/platform/clipboard';
import { getInstallerPackageName } from '@/platform/device';
import { showShortToast } from '@/platform/short-toast';
import { getItem } from '@/platform/storage';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface DeviceDetailsProps {
  permission?: string;
  onClose: () => void;
}

export function DeviceDetails({ permission, onClose }: DeviceDetailsProps) {
  const [styles] = useStyles(createStyles);
  const userId = useAppSelector(({ userData }) => userData.id);
  const [installer, setInstaller] = useState('');
  const [remoteId, setRemoteId] = useState<string | null>(null);
  useEffect(() => {
    void getInstallerPackageName().then(setInstaller);
    void getItem('pushyToken').then(setRemoteId);
  }, []);

  const copyRemoteId = async (id: string) => {
    onClose();
    await copyText(id);
    showShortToast(`${translate('toastMessages').copied}: ${id}`);
  };

  return (
    <View style={styles.details}>
      {userId && <Text style={styles.text}>User ID: {userId}</Text>}
      <Text style={styles.text}>Installer: {installer}</Text>
      {remoteId && (
        <PressableOpacity onPress={() => void copyRemoteId(remoteId)}>
          <Text style={[styles.text, styles.pressable]}>Remote ID: {remoteId}</Text>
        </PressableOpacity>
      )}
      <Text style={styles.text}>Notification permission: {permission}</Text>
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    details: { gap: 8 },
    text: { fontFamily: FONTS.book, fontSize: 14, lineHeight: 20, color: colors.text },
    pressable: { color: colors.accentColor },
  });
