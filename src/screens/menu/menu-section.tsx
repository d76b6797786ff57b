/*
 * Draws a menu row that shows or hides the rows passed as its children. Whether it is open is
 * local state, so a section starts closed and opens independently of its neighbours.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MenuButton } from '@/components/controls/menu-button';
import { easeLayout } from '@/platform/eased-layout';
import { useAppearance } from '@/theme/appearance';
import type { IconName } from '@/theme/icon-names';

interface MenuSectionProps {
  text: string;
  icon: IconName;
  children: ReactNode;
}

/** A menu row that expands into further rows. */
export function MenuSection({ text, icon, children }: MenuSectionProps) {
  const { accentColor } = useAppearance();
  const [isOpen, setIsOpen] = useState(false);
  const toggle = () => {
    // Comes before the state change, because that change is what alters the layout.
    easeLayout();
    setIsOpen(!isOpen);
  };
  // Closed rows are not mounted, so state kept inside the children is lost on closing.
  return (
    <>
      <MenuButton
        text={text}
        iconLeft={icon}
        iconRight={isOpen ? 'chevron-up' : 'chevron-down'}
        iconRightColor={accentColor}
        aria-expanded={isOpen}
        onPress={toggle}
      />
      {isOpen && <View style={styles.rows}>{children}</View>}
    </>
  );
}

const styles = StyleSheet.create({ rows: { paddingLeft: 46 } });
