/*
 * Reads a token's metadata as JSON and draws it as nested titles, texts and links. `MetadataModal`
 * mounts `MetadataDocument` only while the window is open; its read passes through `readMetadata`,
 * and `Nodes` walks the result recursively down to single `Value` fields. A pressed link goes back
 * up through `onLinkPress` to `toggleModal(true)`, so the window is told to close before the app
 * navigates to the link.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Loader } from '@/components/basics/loader/loader';
import { Text } from '@/components/basics/text/text';
import { TextLink } from '@/components/basics/text/text-link';
import { useRead } from '@/hooks/use-read';
import { readFreshJson } from '@/platform/fresh-json';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { DocumentWindow } from '../document/document-window';
import { type MetadataNode, type MetadataText, readMetadata, toAddress } from './metadata';

/** Some tokens have a bare identifier instead of a URL. */
export const hasMetadata = (link?: string): link is string => Boolean(link?.includes('http'));

interface MetadataModalProps {
  isOpen: boolean;
  url: string;
  /** Called with true when a link was pressed, which also closes the modal below. */
  toggleModal: (closesHost?: boolean) => void;
}

/** Shows a token's metadata document. */
export function MetadataModal({ isOpen, url, toggleModal }: MetadataModalProps) {
  const [styles] = useStyles(createStyles);
  const title = translate('titles').blockchainMetadata;
  return (
    <DocumentWindow
      isOpen={isOpen}
      onClose={() => toggleModal()}
      title={title}
      header={
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      }
    >
      {isOpen && <MetadataDocument url={url} onLinkPress={() => toggleModal(true)} />}
    </DocumentWindow>
  );
}

/**
 * Mounted only while the window is open, so each opening starts again from 'loading' and closing
 * drops the nodes.
 */
function MetadataDocument({ url, onLinkPress }: { url: string; onLinkPress: () => void }) {
  const [styles] = useStyles(createStyles);
  // Three outcomes share this state: 'loading' until the read reports, undefined when it gives
  // nothing or a falsy document such as null, and otherwise the nodes. An empty object becomes an
  // empty list, which is truthy, so it draws no fields rather than the failure text.
  const [nodes, setNodes] = useState<MetadataNode[] | 'loading' | undefined>('loading');
  useRead(
    url,
    () => readFreshJson<unknown>(url),
    (document) => setNodes(document === undefined ? undefined : readMetadata(document)),
  );

  if (nodes === 'loading') {
    return (
      <View style={styles.loader}>
        <Loader />
      </View>
    );
  }
  if (!nodes) return <Text style={styles.failure}>{`${translate('alerts').someErrorHappened}..`}</Text>;
  return <Nodes nodes={nodes} onLinkPress={onLinkPress} />;
}

/**
 * A group has the key `nodes` and a text doesn't; that alone picks the branch. For `{ maker: {
 * name: 'Ada' } }` the heading is "maker", and an indented inner `Nodes` draws the field "Name"
 * with the value "Ada". Indexes can serve as keys because the read sets the list whole and the
 * rows keep no state of their own.
 */
function Nodes({ nodes, onLinkPress }: { nodes: MetadataNode[]; onLinkPress: () => void }) {
  const [styles] = useStyles(createStyles);
  return nodes.map((node, index) =>
    'nodes' in node ? (
      <View key={index}>
        {node.title ? <Text style={styles.groupTitle}>{node.title}</Text> : null}
        <View style={styles.group}>
          <Nodes nodes={node.nodes} onLinkPress={onLinkPress} />
        </View>
      </View>
    ) : (
      <Value key={index} {...node} onLinkPress={onLinkPress} />
    ),
  );
}

/**
 * `text` is empty when the value was nothing but a link; the space between the two is then left
 * out. Items of a plain list have an empty title and get no label.
 */
function Value({ title, text, link, onLinkPress }: MetadataText & { onLinkPress: () => void }) {
  const [styles] = useStyles(createStyles);
  const open = () => {
    onLinkPress();
    NavigationService.navigate('InnerBrowser', { url: toAddress(link!) });
  };
  return (
    <View style={styles.field}>
      {title ? <Text style={styles.label}>{title}</Text> : null}
      <Text style={styles.value}>
        {text}
        {text && link ? ' ' : null}
        {link ? (
          <TextLink onPress={open} style={styles.link}>
            {link}
          </TextLink>
        ) : null}
      </Text>
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    title: {
      flex: 1,
      marginHorizontal: 30,
      fontFamily: FONTS.bold,
      fontSize: 17,
      textAlign: 'center',
      color: colors.title,
    },
    loader: { height: 200 },
    failure: {
      marginVertical: 60,
      fontFamily: FONTS.book,
      fontSize: 16,
      textAlign: 'center',
      color: colors.text,
    },
    field: { marginBottom: 12 },
    label: { fontFamily: FONTS.bold, fontSize: 14, lineHeight: 20, color: colors.title },
    value: { fontFamily: FONTS.book, fontSize: 14, lineHeight: 20, color: colors.text },
    link: { color: colors.accentColor },
    groupTitle: { marginBottom: 6, fontFamily: FONTS.bold, fontSize: 15, color: colors.title },
    group: { marginLeft: 10 },
  });
