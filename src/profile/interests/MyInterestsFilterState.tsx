/*
 * Draws the strip that names the domains the list is narrowed to and tells how many results are
 * left. It keeps no state: domains and count come in as props, and both a pressed badge and "clear
 * all" hand a complete new list to onChange. The screen stores that list in its view and renders
 * again with it, which is what makes a badge disappear.
 */
import { Pressable, ScrollView, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { BadgeV2 } from '@/design/surfaces/BadgeV2';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

/**
 * onChange gets the whole list that should remain, not the domain that was pressed: with
 * ['Campus', 'Career'], a press on Campus sends ['Career'].
 */
type Props = { domains: readonly string[]; count: number; onChange: (domains: string[]) => void };

/** The chosen domains; a press takes one away. */
export function MyInterestsFilterState({ domains, count, onChange }: Props) {
  // An empty list narrows nothing, so there is nothing to take away. Removing the last badge ends
  // here too: the Animated.View leaves the tree while this component stays mounted, and so FadeOut
  // gets to play.
  if (domains.length === 0) return null;
  return (
    <Animated.View entering={FadeIn} exiting={FadeOut}>
      <View style={styles.strip}>
        <View style={styles.header}>
          <IconIndex.v2.FilterFilled width={17} height={17} color={lightTheme.colors.brand.boldPurple} />
          <NovariText type="body" size="md" weight="bold" style={styles.title}>
            Filters
          </NovariText>
          <Pressable
            role="button"
            aria-label="Clear all filters"
            hitSlop={12}
            onPress={() => onChange([])}
            style={styles.clear}
          >
            <NovariText type="body" size="sm" weight="medium">
              clear all
            </NovariText>
            <IconIndex.v2.Close width={13} height={13} color={lightTheme.colors.neutrals[500]} />
          </Pressable>
        </View>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.badges}>
          {domains.map((domain) => (
            <BadgeV2
              key={domain}
              size="md"
              color="gray"
              label={domain}
              remove
              onPress={() => onChange(domains.filter((other) => other !== domain))}
            />
          ))}
        </ScrollView>
        <NovariText type="body" size="md" weight="regular" aria-live="polite" style={styles.count}>
          {`Showing ${count} results`}
        </NovariText>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  strip: { gap: spacing.xs },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  title: { flexGrow: 1 },
  clear: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs },
  badges: { gap: spacing.xs },
  count: { textAlign: 'center' },
}));
