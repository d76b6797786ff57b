import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { Modal, type ModalProps } from 'react-native';

interface PageModalProps extends ModalProps {
  onRequestClose?: () => void;
}

/**
 * What every window of a page stands on. It lies above all pages: one that a notice or a link opens would stay hidden below
 * it, so the window goes with the page that it belongs to.
 */
export function PageModal(props: PageModalProps) {
  const { visible, onRequestClose } = props;
  // None around what can come up over any screen.
  const navigation = use(NavigationContext);
  const close = useEffectEvent(() => onRequestClose?.());
  useEffect(() => {
    // One that opens while its page goes, such as the thanks for what led away, is meant for the next page, too.
    if (visible && navigation?.isFocused()) return navigation.addListener('blur', () => close());
  }, [visible, navigation]);
  return <Modal {...props} />;
}
