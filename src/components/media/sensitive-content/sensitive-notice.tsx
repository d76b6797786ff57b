import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showNeedToLoginAlert } from '@/alerts/alert-presets';
import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { SubmitButton } from '@/components/controls/submit-button';
import { RegModal } from '@/components/forms/form/reg-modal';
import type { AgeRating } from '@/models/artwork';
import { NavigationService } from '@/routes/navigation-service';
import { useAppDispatch } from '@/store/hooks';
import { setUserRestricted } from '@/store/user-data';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

interface SensitiveNoticeProps {
  rating: AgeRating;
  isUserAuthorized: boolean;
}

/** Explains why a picture is covered, with two ways to uncover it. */
export function SensitiveNotice({ rating, isUserAuthorized }: SensitiveNoticeProps) {
  const [styles] = useStyles(createStyles);
  const dispatch = useAppDispatch();
  const [isAsking, setIsAsking] = useState(false);
  const { title, allowSensitive, goSettings, areYouSure, includeAll } = translate('sensitiveContent');
  const forMembers = (action: () => void) => () => (isUserAuthorized ? action() : showNeedToLoginAlert());

  return (
    <View style={styles.notice}>
      <Text style={styles.title} numberOfLines={2} adjustsFontSizeToFit>
        {title}
      </Text>
      <SubmitButton
        title={allowSensitive}
        onPress={forMembers(() => setIsAsking(true))}
        style={styles.allow}
        titleStyle={styles.allowText}
      />
      <PressableOpacity
        hitSlop={8}
        onPress={forMembers(() =>
          NavigationService.navigate('EditProfileStack', { ageRestrictionAutoOpen: true }),
        )}
      >
        <Text style={styles.settings}>{goSettings}</Text>
      </PressableOpacity>
      <RegModal
        isOpen={isAsking}
        transparent
        title={translate('titles').allowSensitiveContent}
        cancelText={translate('buttons').cancel}
        applyText={translate('buttons').yes}
        onClose={() => setIsAsking(false)}
        onApply={() => {
          setIsAsking(false);
          dispatch(setUserRestricted(rating));
        }}
      >
        <View style={styles.question}>
          <Text style={styles.questionText}>{rating === 'E' ? null : includeAll[rating]}</Text>
          <Text style={[styles.questionText, styles.areYouSure]}>{areYouSure}</Text>
        </View>
      </RegModal>
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    notice: { alignItems: 'center', maxWidth: '100%', paddingHorizontal: hs(20) },
    title: {
      marginVertical: vs(12),
      fontFamily: FONTS.medium,
      fontSize: vs(16),
      textAlign: 'center',
      color: colors.whiteText,
    },
    allow: { height: vs(40), paddingHorizontal: hs(14), marginBottom: vs(12) },
    allowText: { fontSize: vs(14), textTransform: 'none' },
    settings: { fontFamily: FONTS.medium, fontSize: vs(14), color: colors.whiteText },
    question: { padding: 20 },
    questionText: {
      fontFamily: FONTS.book,
      fontSize: 16,
      lineHeight: 22,
      textAlign: 'center',
      color: colors.text,
    },
    areYouSure: { marginTop: 12, fontFamily: FONTS.bold },
  });
