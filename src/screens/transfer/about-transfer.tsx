/** Texts of the form's help sheet. */
import { ScrollView, StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { EXPLANATIONS } from './transfer-actions';

/**
 * One block of the help text. Every field is optional, but each block needs a label or a text,
 * because the first of them that exists becomes its React key. That key also has to be unique
 * within its list.
 */
interface Paragraph {
  /**
   * Set in a heavier font in front of the text. On its own it serves as a heading, as in "How It
   * Works?".
   */
  label?: string;
  text?: string;
  /** A numbered list below the rest. */
  items?: string[];
}

/**
 * Shown in this order. The loan and preview entries reuse the explanations from the transfer
 * actions, so the wording there also changes this sheet. For the loan without a fee, a full stop
 * at the very end becomes an ellipsis, so "fee." would read "fee..."; a full stop elsewhere in the
 * text is left alone.
 */
const ABOUT_ARTWORKS: Paragraph[] = [
  {
    label: 'Private Share:',
    text: 'Shares your artwork privately with another user or entity. You can revoke the share at any time.',
  },
  { label: 'Loan (no fee):', text: EXPLANATIONS.loanNoFee.replace(/\.$/, '...') },
  { label: 'Loan:', text: EXPLANATIONS.loan },
  {
    label: 'Transfer Ownership:',
    text: 'Hands the ownership of one edition over to the recipient, which can not be revoked. A recipient who has no account yet can join Orvo through the transfer.',
  },
  {
    label: 'Private Purchase Link:',
    text: 'Gives the recipient a private viewing page with the option to buy an edition on your terms. Each edition that you sell can have its own price. Once the recipient has bought, you can not revoke it.',
  },
  {
    label: 'Consign:',
    text: 'Gives the recipient access to your artwork from their own account, with the right to sell its editions on your behalf and to edit part of its metadata. You can go on editing and selling it. To revoke the consignment, choose "Contact Support" in the menu.',
  },
  { label: 'Send Preview:', text: EXPLANATIONS.preview },
  { label: 'How It Works?' },
  {
    text: 'When you send a transfer, Orvo creates a unique link to a private web page. There the recipient can preview a watermarked version of the artwork and accept it.',
  },
  {
    label: 'Once your transfer is accepted by the user:',
    items: [
      "A copy of the artwork is added to the recipient's vault. It can be downloaded there, and watched in full quality and without a watermark in Orvo's secure art player.",
      'The recipient can not transfer the artwork to another user.',
    ],
  },
  {
    label: 'Managing your artwork transfers history:',
    items: [
      'To revoke a transfer, or to learn about all transfers of an artwork, choose "Contact Support" in the menu.',
      'You can revoke a private share at any time. This removes the artwork from the account of the recipient and from all screens that are paired with it.',
      'You can not revoke a transfer of ownership or a private purchase once it is accepted.',
    ],
  },
];

/**
 * The last block has no label and is therefore keyed by its whole text.
 */
const ABOUT_CHANNELS: Paragraph[] = [
  { label: 'Share Channel:', text: 'Shares your channel privately with another user or entity.' },
  {
    label: 'How does it work?',
    text: 'When you share a channel, Orvo creates a unique link with which the recipient unlocks it. The channel can not be unlocked while your account or the channel is hidden.',
  },
  {
    text: 'Once unlocked, the channel is listed in the account of the recipient under "My Area", "Artcasts". When it is sent to Orvo\'s art player, its artworks play in the highest quality and without a watermark.',
  },
];

/**
 * The two exports differ only in their list, so a change to the layout below affects both sheets.
 */
export const AboutArtworkTransfer = () => <Paragraphs paragraphs={ABOUT_ARTWORKS} />;
export const AboutChannelTransfer = () => <Paragraphs paragraphs={ABOUT_CHANNELS} />;

/**
 * Puts label and text into one text element, so that they flow as a single paragraph, with a space
 * only if both exist. A missing `items` becomes an empty list and adds nothing. Items are numbered
 * from their index, 0 showing as "1.", and keyed by their own wording, so the same sentence can't
 * appear twice in one list.
 */
function Paragraphs({ paragraphs }: { paragraphs: Paragraph[] }) {
  const [styles] = useStyles(createStyles);
  return (
    <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
      {paragraphs.map(({ label, text, items = [] }) => (
        <View key={label ?? text}>
          <Text style={styles.text}>
            {label && <Text style={styles.label}>{label}</Text>}
            {label && text && ' '}
            {text}
          </Text>
          {items.map((item, index) => (
            <Text key={item} style={[styles.text, styles.item]}>
              <Text style={styles.label}>{index + 1}.</Text> {item}
            </Text>
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The scroll view doesn't grow but may shrink: a short text takes only the height it needs, and a
 * long one gives way to the available room and scrolls. A label sets just its font family, since
 * it is nested in a text that has the size and colour. List items add an indent to the normal text
 * style.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    scroll: { flexGrow: 0, flexShrink: 1, backgroundColor: colors.extraBackground },
    content: { gap: 20, paddingHorizontal: 20, paddingBottom: 20 },
    text: { fontFamily: FONTS.book, fontSize: 16, lineHeight: 22, color: colors.title },
    label: { fontFamily: FONTS.medium },
    item: { marginLeft: 20 },
  });
