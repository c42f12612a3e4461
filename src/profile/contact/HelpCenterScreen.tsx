/*
 * Lists the help topics below a common header. Pressing one opens the contact form, with the
 * topic's texts as route params. `returnTo` isn't used here but handed on, so that the
 * confirmation page can lead back to where the student came from.
 */
import { router, useLocalSearchParams } from 'expo-router';
import { FlatList, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { SettingsHeader } from '@/design/fields/SettingsHeader';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { SettingsItemPressable } from '../settings/SettingsItemPressable';
import { HELP_CENTER_TOPICS, helpCenter } from './helpTopics';

export function HelpCenterScreen() {
  const { returnTo } = useLocalSearchParams<{ returnTo?: string }>();
  const { bottom } = useSafeAreaInsets();
  // `text` is both label and key, so no two topics may share it. It is split off before the rest
  // become params: a topic with nothing but `text` opens the form with `returnTo` alone, or with
  // no params when that is absent too.
  return (
    <FlatList
      data={HELP_CENTER_TOPICS}
      keyExtractor={({ text }) => text}
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={styles.content(bottom)}
      ListHeaderComponent={<SettingsHeader imageSrc={ThiingsIndex.lifebuoy} {...helpCenter} style={styles.header} />}
      ItemSeparatorComponent={Separator}
      renderItem={({ item: { text, ...texts } }) => (
        <HelpCenterItem
          text={text}
          onPress={() =>
            router.navigate({ pathname: '/contact/form', params: { ...texts, ...(returnTo && { returnTo }) } })
          }
        />
      )}
    />
  );
}

/**
 * Defined outside the screen so that it stays the same component from one render to the next; the
 * list draws it between rows only.
 */
const Separator = () => <View style={styles.separator} />;

/**
 * The row is a link to assistive technology because it leads to another page. Its text takes the
 * free width and wraps, which keeps the arrow at the right edge.
 */
const HelpCenterItem = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <SettingsItemPressable role="link" aria-label={text} duration={300} onPress={onPress}>
    <View style={styles.item}>
      <NovariText type="body" size="md" weight="medium" style={styles.text}>
        {text}
      </NovariText>
      <IconIndex.v2.ChevronRight width={20} height={20} color={lightTheme.colors.neutrals[400]} />
    </View>
  </SettingsItemPressable>
);

const styles = StyleSheet.create(({ colors, spacing }) => ({
  page: { backgroundColor: colors.brand.white },
  content: (bottomInset: number) => ({
    paddingHorizontal: spacing.sm,
    paddingBottom: Math.max(bottomInset, spacing.md),
  }),
  header: { paddingBottom: spacing.md },
  separator: { height: 1, backgroundColor: colors.neutrals[200] },
  item: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, minHeight: 64, paddingVertical: spacing.xs },
  text: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
}));
