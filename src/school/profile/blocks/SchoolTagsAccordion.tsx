import { useEffect, useState } from 'react';
import { LayoutAnimation, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { getTagInfoByID, unicodeToEmoji } from './schoolTags';

export type SchoolTag = { code?: string; title: string };

type Props = {
  tags: readonly SchoolTag[];
  /** The pills wrap; otherwise they stay on one line. */
  isExpanded: boolean;
};

/** The school's tags, each with its emoji. Tags of unknown codes are left out. */
export function SchoolTagsAccordion({ tags, isExpanded }: Props) {
  // a step behind, so that the change of lines can be animated
  const [wraps, setWraps] = useState(false);
  useEffect(() => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.linear);
    setWraps(isExpanded);
  }, [isExpanded]);

  return (
    <View style={[styles.row, wraps && styles.wrapping]}>
      {tags.map(({ code = '', title }) => {
        const info = getTagInfoByID(code);
        if (!info) return null;
        return (
          <View key={code} style={styles.pill}>
            <NovariText type="body" size="md" weight="medium" color={lightTheme.colors.brand.boldPurple}>
              {unicodeToEmoji(info.emoji)} {title}
            </NovariText>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  row: { flexDirection: 'row', gap: spacing.xs, overflow: 'hidden' },
  wrapping: { flexWrap: 'wrap' },
  pill: {
    flexShrink: 0,
    borderRadius: radius.md,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xxs,
    backgroundColor: colors.neutrals[50],
  },
}));
