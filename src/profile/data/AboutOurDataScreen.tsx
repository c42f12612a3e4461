/*
 * Renders the fixed entries of ABOUT_DATA as one scrolling list, with the settings header as its
 * first element, so that the header scrolls away with them. Each entry shows its id as the visible
 * number and passes its text through the markdown renderer, which turns the bracketed addresses
 * into links. Nothing is loaded or stored here.
 */
import { FlatList, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { SettingsHeader } from '@/design/fields/SettingsHeader';
import { FontIndex } from '@/design/text/FontIndex';
import { NovariMarkdown } from '@/design/text/NovariMarkdown';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { ABOUT_DATA } from './ABOUT_DATA';

export function AboutOurDataScreen() {
  const { bottom } = useSafeAreaInsets();
  return (
    <FlatList
      data={ABOUT_DATA}
      keyExtractor={({ id }) => id}
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={styles.content(bottom)}
      ListHeaderComponent={
        <>
          <SettingsHeader
            imageSrc={ImageIndex.settings.aboutOurDataHeader}
            title="About our data"
            subtitle="We spend our time gathering reliable school data so you don't have to"
          />
          <Separator />
        </>
      }
      ItemSeparatorComponent={Separator}
      renderItem={({ item: { id, title, content } }) => (
        <View style={styles.entry}>
          <NovariText type="body" size="md" weight="bold">
            {`${id}.`}
          </NovariText>
          <View style={styles.texts}>
            <NovariText type="body" size="md" weight="bold">
              {title}
            </NovariText>
            <NovariMarkdown text={content} size="sm" weight="regular" partStyles={partStyles} />
          </View>
        </View>
      )}
    />
  );
}

/**
 * FlatList puts this between entries only, so the list header adds one of its own to part itself
 * from the first entry.
 */
const Separator = () => <View style={styles.separator} />;

/**
 * Built once from the light theme, outside the stylesheet below, so the link colour doesn't follow
 * a change of theme.
 */
const partStyles = {
  body: { fontSize: 12 },
  link: {
    fontFamily: FontIndex.DMSans.Bold_700,
    color: lightTheme.colors.brand.boldPurple,
    textDecorationLine: 'none',
  },
} as const;

const styles = StyleSheet.create(({ colors, spacing }) => ({
  page: { backgroundColor: colors.brand.white },
  // The larger of the two wins: an inset of 0 still leaves spacing.md, and a big inset isn't added
  // on top of it.
  content: (bottomInset: number) => ({
    paddingHorizontal: spacing.sm,
    paddingBottom: Math.max(bottomInset, spacing.md),
  }),
  separator: { height: 1, marginVertical: spacing.sm, backgroundColor: colors.brand.lightBlue },
  entry: { flexDirection: 'row', gap: spacing.xs },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 0, gap: spacing.xxs },
}));
