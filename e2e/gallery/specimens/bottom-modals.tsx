/*
 * Shows each kind of window, sheet and menu behind a button that opens it, and the error page as a
 * specimen of its own. A shared opener keeps the open state and hands it to whatever it wraps, so
 * each example only passes on a flag and a way to close. The contents are either a list of choices
 * or one line of text.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { ModalRadioButton } from '@/components/controls/radio-button/modal-radio-button';
import { SubmitButton } from '@/components/controls/submit-button';
import { RegModal } from '@/components/forms/form/reg-modal';
import { BrowserErrorPage } from '@/components/pages/browser-error-page';
import { AdaptedModal } from '@/components/sheets/bottom-modals/adapted-modal';
import { AppleLikeModal } from '@/components/sheets/bottom-modals/apple-like-modal';
import { ComingSoon } from '@/components/sheets/bottom-modals/coming-soon';
import { CustomModal } from '@/components/sheets/bottom-modals/custom-modal';
import { ModalSelectMenu } from '@/components/sheets/bottom-modals/modal-select-menu';
import { PopupButton } from '@/components/sheets/bottom-modals/popup-button';
import { useAppearance } from '@/theme/appearance';

interface OpenerProps {
  title: string;
  /**
   * Called at each render, also while closed, so the window stays in the tree and decides by the
   * flag whether to show itself.
   */
  children: (isOpen: boolean, close: () => void) => ReactNode;
}

/**
 * Each opener has its own state, so opening one window leaves the others closed. The button only
 * opens; closing is up to the window, through the function it is given.
 */
function Opener({ title, children }: OpenerProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <SubmitButton title={title} onPress={() => setIsOpen(true)} style={{ marginBottom: 12 }} />
      {children(isOpen, () => setIsOpen(false))}
    </>
  );
}

/**
 * Counts from 1: the index 0 gives "Choice 1" and the index 19 gives "Choice 20".
 */
const CHOICES = Array.from({ length: 20 }, (_, index) => `Choice ${index + 1}`);

/**
 * Shows the first choices of the list, 3 of them or all 20, so that a short and a long content can
 * be compared. A count above 20 would still give 20. The selection belongs to each use, starts at
 * "Choice 1", and isn't reported to the window around it.
 */
function Choices({ count }: { count: number }) {
  const [selected, setSelected] = useState(CHOICES[0]);
  return CHOICES.slice(0, count).map((choice) => (
    <ModalRadioButton
      key={choice}
      text={choice}
      selected={choice === selected}
      onPress={() => setSelected(choice)}
    />
  ));
}

/**
 * Wherever a window takes a submit handler, it gets the closing function as well, since there is
 * nothing to submit here. In the context menu only the first entry reacts; the other two show the
 * loading and the disabled state and have no handler.
 */
export function BottomModals() {
  const { colors } = useAppearance();
  // One element serves three of the windows. Its colour comes from the theme at each render and so
  // can't be part of the fixed styles below.
  const text = <Text style={[styles.text, { color: colors.text }]}>Shown to everyone.</Text>;
  return (
    <>
      <Opener title="Window">
        {(isOpen, close) => (
          <CustomModal isOpen={isOpen} title="Currency" applyText="Close" onClose={close}>
            <Choices count={20} />
          </CustomModal>
        )}
      </Opener>
      <Opener title="Centred window">
        {(isOpen, close) => (
          <CustomModal
            isOpen={isOpen}
            title="Lock"
            applyText="Done"
            onClose={close}
            modalPosition="center"
            isModalBackgroundBlur={false}
          >
            {text}
          </CustomModal>
        )}
      </Opener>
      <Opener title="Select menu">
        {(isOpen, close) => (
          <ModalSelectMenu isOpen={isOpen} onClose={close} onSubmit={close}>
            <Choices count={3} />
          </ModalSelectMenu>
        )}
      </Opener>
      <Opener title="Sheet">
        {(isOpen, close) => (
          <AppleLikeModal
            isOpen={isOpen}
            onClose={close}
            onSubmit={close}
            titleText="Add to playlist"
            submitText="Add"
            closeText="Close"
            isCrossButtonShow
          >
            {text}
          </AppleLikeModal>
        )}
      </Opener>
      <Opener title="Context menu">
        {(isOpen, close) => (
          <AdaptedModal isOpen={isOpen} onClose={close} applyText="Close">
            <PopupButton text="Play on screen" icon="send-to-screen" onPress={close} />
            <PopupButton text="Go to artist" icon="user" loading />
            <PopupButton text="Download" icon="download-cloud" disabled />
          </AdaptedModal>
        )}
      </Opener>
      <Opener title="Question">
        {(isOpen, close) => (
          <RegModal
            isOpen={isOpen}
            onClose={close}
            title="Sensitive content"
            applyText="Allow"
            cancelText="Cancel"
            transparent
          >
            {text}
          </RegModal>
        )}
      </Opener>
      <Opener title="Coming soon">{(isOpen, close) => <ComingSoon isOpen={isOpen} onClose={close} />}</Opener>
    </>
  );
}

/**
 * Exported separately, so the gallery lists it as a second specimen of this group, under the title
 * "Failed Page".
 */
export function FailedPage() {
  return <BrowserErrorPage errorText="The page could not be found." />;
}

const styles = StyleSheet.create({
  text: { padding: 30, textAlign: 'center', fontFamily: FONTS.book, fontSize: 16 },
});
