import { useMemo } from 'react';
import { Text, type TextStyle } from 'react-native';
import Markdown, { MarkdownIt, type RenderRules } from 'react-native-markdown-display';
import { openInAppBrowser } from '@/platform/openAddress';
import { FontIndex } from './FontIndex';
import type { NovariTextVariant } from './NovariText.types';
import { bodyVariants } from './NovariTextStyles';

type BodyVariant = Extract<NovariTextVariant, { type: 'body' }>;
type List = 'bullet_list' | 'ordered_list';
type Part = 'body' | 'paragraph' | 'strong' | 'em' | 'link' | List | `${List}_icon` | 'list_item';

type Props = Required<Pick<BodyVariant, 'size' | 'weight'>> & {
  text: string;
  color?: string;
  /** Over the usual looks. Plain records: in a browser the renderer finds nothing in a theme's styles. */
  partStyles?: { [part in Part]?: TextStyle };
};

/** `NovariText` of type "body" for a text in markdown. Its links open in the in-app browser. */
export function NovariMarkdown({ text, size, weight, color, partStyles = NONE }: Props) {
  // the renderer works out all its styles anew for each record
  const style = useMemo(
    () => ({
      ...partStyles,
      body: { ...bodyVariants.weight[weight], ...bodyVariants.size[size], color, ...partStyles.body },
      paragraph: { marginTop: 0, marginBottom: 0, ...partStyles.paragraph },
      strong: { ...usualStrong, ...partStyles.strong },
      em: { ...usualEm, ...partStyles.em },
    }),
    [size, weight, color, partStyles],
  );
  return (
    <Markdown rules={rules} markdownit={parser} style={style}>
      {text}
    </Markdown>
  );
}

const NONE = {};
/** One for all texts: on its own the renderer makes another for each. */
const parser = MarkdownIt({ typographer: true });

// The font's name carries weight and slant: asked for once more, a browser would add its own to them.
const usualStrong: TextStyle = { fontFamily: FontIndex.DMSans.Bold_700, fontWeight: 'normal' };
const usualEm: TextStyle = { fontFamily: FontIndex.DMSans.RegularItalic_400, fontStyle: 'normal' };

/** The renderer's own links can't be reached by keyboard, and would open other apps' addresses too. */
const rules: RenderRules = {
  link(node, children, _parents, styles) {
    const open = () => void openInAppBrowser(node.attributes.href);
    // only a browser knows this event of a text
    const keyboard = { onKeyDown: ({ key }: { key: string }) => key === 'Enter' && open() };
    return (
      <Text key={node.key} role="link" tabIndex={0} style={styles.link} onPress={open} {...keyboard}>
        {children}
      </Text>
    );
  },
};
