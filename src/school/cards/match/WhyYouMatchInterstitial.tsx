/*
 * Lays the reasons for a match over the school's picture, with one button that hands control back
 * through onExplore. The reasons come from the open school's data, become lines of text, and give
 * way to a general sentence when there are none. The component keeps no state and doesn't record
 * that it was seen, so its parent has to decide when it appears and what follows the press.
 */
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { SchoolPicture } from '../gallery/SchoolPicture';

type Props = { onExplore: () => void };

/** Once for each school that came from the matches: why it was chosen for this student. */
export function WhyYouMatchInterstitial({ onExplore }: Props) {
  const insets = useSafeAreaInsets();
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  // The field may be absent or hold something else than a list. Anything but an array counts as no
  // reasons, since map would throw on it.
  const reasons = Array.isArray(schoolData.why_you_matched) ? schoolData.why_you_matched : [];
  // A reason "Strong biology" becomes "👉 Strong biology". With no reasons there is exactly one
  // line, the general sentence, so the card has text under its heading either way.
  const lines =
    reasons.length > 0
      ? reasons.map(({ reason }) => `👉 ${reason}`)
      : ["We think you'll love exploring this school based on your profile and preferences."];

  // The safe area is added to the fixed distance: a top inset of 47 gives 47 + 16 = 63. The
  // picture is absolutely placed, so this padding doesn't move it, and it comes first so that the
  // avatar and the card are drawn over it.
  return (
    <View style={[styles.page, { paddingTop: insets.top + 16, paddingBottom: insets.bottom + 24 }]}>
      <SchoolPicture />
      <NovariImage source={ImageIndex.BrandAvatarDog} style={styles.avatar} />
      <View style={styles.card}>
        {/* all of it scrolls: with large text the reasons would have no room beside the rest */}
        <ScrollView style={styles.content} contentContainerStyle={styles.contentList}>
          <View>
            <NovariImage source={ThiingsIndex.university} contentFit="contain" style={styles.picture} />
            <View style={styles.badge}>
              <IconIndex.v2.Lightning width={20} height={20} color="white" />
            </View>
          </View>
          <NovariText role="heading" type="body" size="lg" weight="bold" style={styles.title}>
            You match this school because....
          </NovariText>
          <View style={styles.reasons}>
            {lines.map((line) => (
              <NovariText key={line} type="body" size="md" weight="regular" style={styles.reason}>
                {line}
              </NovariText>
            ))}
          </View>
        </ScrollView>
        <NovariButton
          type="primary"
          size="xl"
          fullWidth
          title="Explore School"
          IconTrailing={IconIndex.v2.ArrowRight}
          onPress={onExplore}
        />
      </View>
    </View>
  );
}

/**
 * The avatar stays at the top and the card at the bottom. The card may shrink and its scroll view
 * doesn't grow, so the card is as tall as its text until the page runs out of room. Then the text
 * scrolls, while the button, which stands outside the scroll view, stays in sight.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  page: { flex: 1, justifyContent: 'space-between', gap: spacing.md, paddingHorizontal: spacing.md },
  avatar: { width: 48, height: 48, borderRadius: radius.full },
  card: {
    flexShrink: 1,
    gap: spacing.sm,
    // narrow at the sides: the button's label needs the room on a small phone
    paddingVertical: spacing.md,
    paddingHorizontal: spacing.sm,
    borderRadius: radius.xl,
    backgroundColor: colors.brand.white,
  },
  content: { flexGrow: 0 },
  contentList: { alignItems: 'center', gap: spacing.sm },
  picture: { width: 76, height: 76 },
  badge: {
    position: 'absolute',
    right: -8,
    bottom: -4,
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors.brand.lightPurple,
  },
  title: { color: colors.brand.solidBlack, textAlign: 'center' },
  reasons: { alignSelf: 'stretch', gap: spacing.xs },
  reason: { color: colors.brand.solidBlack },
}));
