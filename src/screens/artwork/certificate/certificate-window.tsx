import type { ReactNode } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Picture } from '@/components/basics/picture';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { DocumentWindow } from '../document/document-window';

interface CertificateWindowProps {
  isOpen: boolean;
  onClose: () => void;
  title: string;
  picture?: ImageSourcePropType;
  /** Beside the logo. */
  chip?: ReactNode;
  children: ReactNode;
}

/** The layout shared by all certificates. */
export function CertificateWindow({ title, picture, chip, children, ...window }: CertificateWindowProps) {
  const [styles, , colors] = useStyles(createStyles);
  return (
    <DocumentWindow
      {...window}
      title={title}
      picture={picture}
      header={
        <View style={styles.header}>
          <Icon name="orvo-full-logo" size={22} color={colors.logo} />
          {chip}
        </View>
      }
      heading={
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      }
    >
      {children}
    </DocumentWindow>
  );
}

interface WorkNameProps {
  creator: string;
  awTitle: string;
}

export function WorkName({ creator, awTitle }: WorkNameProps) {
  const [styles] = useStyles(createStyles);
  return (
    <View style={styles.work}>
      <Text numberOfLines={2} ellipsizeMode="middle" style={styles.creator}>
        {creator}
      </Text>
      <Text numberOfLines={2} ellipsizeMode="middle" style={styles.workTitle}>
        {awTitle}
      </Text>
    </View>
  );
}

/** One line of a certificate. */
export function Field({ title, subtitle }: { title: string; subtitle?: ReactNode }) {
  const [styles] = useStyles(createStyles);
  return (
    <View style={styles.field}>
      <Text style={styles.label}>{title}</Text>
      <Text style={styles.value}>{subtitle}</Text>
    </View>
  );
}

export function PrintingMark() {
  const [styles] = useStyles(createStyles);
  return <Picture source={require('@/assets/orvo-printing.png')} style={styles.mark} />;
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    title: {
      marginHorizontal: 20,
      paddingBottom: 14,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: colors.separator,
      fontFamily: FONTS.bold,
      fontSize: 22,
      color: colors.title,
    },
    work: { paddingTop: 16 },
    creator: { fontFamily: FONTS.bold, fontSize: 18, lineHeight: 24, color: colors.title },
    workTitle: { fontFamily: FONTS.bookItalic, fontSize: 16, lineHeight: 22, color: colors.text },
    field: { marginTop: 14 },
    label: { fontFamily: FONTS.bookItalic, fontSize: 13, lineHeight: 18, color: colors.greyText },
    value: { fontFamily: FONTS.medium, fontSize: 16, lineHeight: 22, color: colors.text },
    mark: { alignSelf: 'flex-end', width: 72, height: 72 },
  });
