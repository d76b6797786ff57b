import { type ReactElement, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { reorderItems } from 'react-native-reorderable-list';

import { DragHandle } from '@/components/basics/drag-handle';
import { DragList } from '@/components/basics/drag-list';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { HeldFields } from '@/components/forms/form/held-fields';
import { useFormEdge } from '@/components/forms/form/use-form-edge';
import { FormModalHeader } from '@/components/headers/header/form-modal-header';
import { KEYBOARD_DISMISS_MODE, showFocusedField } from '@/platform/keyboard';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { FORM_PADDING, isIOS, MAX_SCREEN_WIDTH } from '@/theme/metrics';

import { type ContentItem, keyOf } from './channel-content';
import { itemName } from './item-parts';

interface ContentFormProps {
  title: string;
  onExitPress: () => void;
  /** The fields, above the content. */
  children: ReactNode;
  items: ContentItem[];
  onReorder: (items: ContentItem[]) => void;
  onRemove: (item: ContentItem) => void;
  /** The content of a row, between its remove button and its drag handle. */
  renderItem: (item: ContentItem) => ReactElement;
  rowHeight: number;
  /** Below the content. */
  foot?: ReactElement;
  /** The bar with the save button. */
  bar: ReactElement;
  isSaving: boolean;
}

/** The form of a channel: its fields, and its works and sets to drag into order. Channels can hold hundreds. */
export function ContentForm({
  title,
  onExitPress,
  children,
  items,
  onReorder,
  onRemove,
  renderItem,
  rowHeight,
  foot,
  bar,
  isSaving,
}: ContentFormProps) {
  const [styles, accentColor] = useStyles(createStyles);
  const { keyboard, inset } = useFormEdge();
  const [fieldsHeight, setFieldsHeight] = useState(0);
  const { delete: remove } = translate('buttons');

  return (
    <View style={[styles.screen, { paddingBottom: keyboard }]}>
      <FormModalHeader title={title} onExitPress={onExitPress} />
      <HeldFields isSaving={isSaving} style={styles.list}>
        <DragList
          data={items}
          keyExtractor={keyOf}
          renderItem={({ item }) => (
            <View style={[styles.row, { height: rowHeight }]}>
              <PressableOpacity
                aria-label={`${remove}: ${itemName(item)}`}
                hitSlop={8}
                onPress={() => onRemove(item)}
              >
                <Icon name="minus-circle" size={32} color={accentColor} />
              </PressableOpacity>
              {renderItem(item)}
              <DragHandle label={`${translate('controls').moveArtwork}: ${itemName(item)}`} />
            </View>
          )}
          getItemLayout={(_, index) => ({
            index,
            length: rowHeight,
            offset: fieldsHeight + rowHeight * index,
          })}
          onReorder={({ from, to }) => onReorder(reorderItems(items, from, to))}
          autoscrollSpeedScale={isIOS ? 1 : 2}
          ListHeaderComponent={
            <View
              onLayout={({ nativeEvent }) => setFieldsHeight(nativeEvent.layout.height)}
              style={styles.fields}
            >
              {children}
            </View>
          }
          ListFooterComponent={foot}
          automaticallyAdjustKeyboardInsets
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode={KEYBOARD_DISMISS_MODE}
          onLayout={() => showFocusedField()}
          contentContainerStyle={[styles.content, { paddingBottom: 24 + inset }]}
          style={styles.list}
        />
      </HeldFields>
      {bar}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    list: { flex: 1 },
    content: { alignSelf: 'center', width: '100%', maxWidth: MAX_SCREEN_WIDTH },
    fields: { gap: 24, paddingTop: 10, paddingBottom: 20, paddingHorizontal: FORM_PADDING },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      paddingLeft: FORM_PADDING,
      paddingRight: FORM_PADDING / 2,
      backgroundColor: colors.background,
    },
  });
