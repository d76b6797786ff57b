import { createContext, type ReactNode, useContext } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Picture, type PictureProps } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { SubmitButton } from '@/components/controls/submit-button';
import { RegInput } from '@/components/forms/form/reg-input';
import { useFormEdge } from '@/components/forms/form/use-form-edge';
import { Header } from '@/components/headers/header/header';
import { MODAL_KEYS } from '@/models/modal-keys';
import { KEYBOARD_DISMISS_MODE, showFocusedField } from '@/platform/keyboard';
import { NavigationService } from '@/routes/navigation-service';
import { useAppDispatch } from '@/store/hooks';
import { openModal } from '@/store/modals';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { MAX_SCREEN_WIDTH } from '@/theme/metrics';

import { Step } from './step';

/** Switches to the other slide. */
export const OtherSlide = createContext(() => {});

interface SlideProps {
  back: string;
}

interface FrameProps extends SlideProps {
  title: string;
  picture: PictureProps['source'];
  otherText: string;
  button: ReactNode;
  children: ReactNode;
}

function SlideFrame({ title, back, picture, otherText, button, children }: FrameProps) {
  const [styles] = useStyles(createStyles);
  const { keyboard, inset } = useFormEdge();
  const showOther = useContext(OtherSlide);
  const { width, height } = useWindowDimensions();
  // Leaves room for the fields in low windows. Phones held upright have enough.
  const limit = width > MAX_SCREEN_WIDTH && { maxHeight: 0.3 * height };
  return (
    <View style={[styles.slide, { paddingBottom: keyboard }]}>
      <Header back={back} title={title} onBackPress={NavigationService.back} />
      <ScrollView
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={KEYBOARD_DISMISS_MODE}
        onLayout={() => showFocusedField()}
      >
        <Picture source={picture} contentFit="cover" style={[styles.picture, limit]} />
        {children}
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: inset + 20 }]}>
        <PressableOpacity onPress={showOther} hitSlop={8}>
          <Text style={styles.other}>{otherText}</Text>
        </PressableOpacity>
        {button}
      </View>
    </View>
  );
}

export function QrSlide(props: SlideProps) {
  const dispatch = useAppDispatch();
  const { pairWithQR, orPairWithCode, scanQROnTV, qrSteps } = translate('addNewDisplay');
  return (
    <SlideFrame
      {...props}
      title={pairWithQR}
      picture={require('@/assets/display-with-qr.png')}
      otherText={orPairWithCode}
      button={
        <SubmitButton
          title={scanQROnTV}
          icon="qr-scan"
          iconSize={24}
          onPress={() => dispatch(openModal(MODAL_KEYS.QR_READER))}
        />
      }
    >
      <Step number={1} bold={qrSteps.step1Bold} text={qrSteps.step1} />
      <Step number={2} bold={qrSteps.step2Bold} text={qrSteps.step2} />
      <Step number={3} bold={qrSteps.step3Bold} text={qrSteps.step3} />
      <Step number={4} bold={qrSteps.step4Bold} text={qrSteps.step4} />
    </SlideFrame>
  );
}

interface Typed {
  id: string;
  code: string;
}

interface IdSlideProps extends SlideProps {
  typed: Typed;
  onType: (typed: Typed) => void;
  onSubmit: () => void;
}

export function IdSlide({ typed, onType, onSubmit, ...props }: IdSlideProps) {
  const { pairWithCode, orPairWithQR, pairDisplay, codeSteps, idPlaceholder, codePlaceholder } =
    translate('addNewDisplay');
  const isComplete = Boolean(typed.id && typed.code);
  return (
    <SlideFrame
      {...props}
      title={pairWithCode}
      picture={require('@/assets/display-with-inputs.png')}
      otherText={orPairWithQR}
      button={<SubmitButton title={pairDisplay} isActive={isComplete} onPress={onSubmit} />}
    >
      <Step number={1} bold={codeSteps.step1Bold} text={codeSteps.step1} isOneLine />
      <Step
        number={2}
        start={codeSteps.step2Start}
        bold={codeSteps.step2Bold}
        text={codeSteps.step2}
        isOneLine
      />
      <RegInput label={idPlaceholder} value={typed.id} onChangeText={(id) => onType({ ...typed, id })} />
      <RegInput
        label={codePlaceholder}
        value={typed.code}
        onChangeText={(code) => onType({ ...typed, code })}
        onSubmitEditing={isComplete ? onSubmit : undefined}
      />
    </SlideFrame>
  );
}

const createStyles = (colors: ThemeColors) => {
  const column = {
    width: '100%',
    maxWidth: MAX_SCREEN_WIDTH,
    alignSelf: 'center',
    paddingHorizontal: 20,
  } as const;
  return StyleSheet.create({
    slide: { flex: 1 },
    content: { ...column, gap: 18, paddingBottom: 20 },
    // Tablets would make a picture of limited height narrower, too, if there were no `minWidth`.
    picture: { width: '100%', minWidth: '100%', aspectRatio: 1.5, borderRadius: 12 },
    footer: { ...column, gap: 16, paddingTop: 12 },
    other: {
      fontFamily: FONTS.medium,
      fontSize: 16,
      textAlign: 'center',
      textDecorationLine: 'underline',
      color: colors.accentColor,
    },
  });
};
