/*
 * Shows one scholarship as a card with its name, sponsor, amount and deadline, and lays a save
 * button over the top right corner. A press on the body hands the whole scholarship to the caller,
 * while the save button reads and changes the shared saved list by document id. The two are
 * siblings inside the card's view, so a press on one is not a press on the other. The saved state
 * is kept in the store and not here, so other screens that read the store stay in step.
 */
import { Pressable, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import type { Scholarship } from '@/core/cms/Scholarship';
import { IconIndex } from '@/design/assets/IconIndex';
import { PressToScale } from '@/design/buttons/PressToScale';
import { cssTransition } from '@/design/motion/cssTransition';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { ScholarshipName } from './ScholarshipName';
import { getDeadlineText, scholarshipFormatter } from './scholarshipTexts';
import { useScholarshipStore } from './useScholarshipStore';

type Props = { scholarship: Scholarship; onPress: (scholarship: Scholarship) => void };

/**
 * Read once, when the module loads, because the icon and text props and the two bookmark faces
 * below need plain colour values outside the stylesheet.
 */
const { brand, success } = lightTheme.colors;

export function ScholarshipCard({ scholarship, onPress }: Props) {
  const { name, organization_sponsor, amount_min, amount_max, deadline } = scholarship.attributes;
  return (
    <View style={styles.card}>
      <Pressable role="button" aria-label={`${name}, details`} onPress={() => onPress(scholarship)} style={styles.body}>
        <View style={styles.titles}>
          <ScholarshipName name={name} />
          <NovariText type="body" size="md" weight="regular" color={brand.boldPurple}>
            {organization_sponsor}
          </NovariText>
        </View>
        <View style={styles.amount}>
          <NovariText
            type="display"
            size="md"
            weight="bold"
            color={success[900]}
            adjustsFontSizeToFit
            numberOfLines={1}
          >
            {scholarshipFormatter.formatAmount(amount_min, amount_max)}
          </NovariText>
        </View>
        <View style={styles.footer}>
          <NovariText type="body" size="md" weight="regular">
            Deadline
          </NovariText>
          <View style={styles.deadline}>
            <NovariText type="body" size="md" weight="bold">
              {getDeadlineText(deadline)}
            </NovariText>
            <IconIndex.v2.Calendar width={24} height={24} color={brand.boldPurple} />
          </View>
        </View>
      </Pressable>
      <Bookmark scholarship={scholarship} />
    </View>
  );
}

/** Lies over the card: a button inside a button can't be reached by keyboard or screen reader. */
function Bookmark({ scholarship }: Pick<Props, 'scholarship'>) {
  const { documentId, attributes } = scholarship;
  // The selector returns a boolean, so a card renders again when its own state flips, not at each
  // change of the list. Saving "c" leaves the cards "a" and "b" alone.
  const isSaved = useScholarshipStore((store) => store.savedList.includes(documentId));
  const toggleSave = useScholarshipStore((store) => store.toggleSave);
  const Icon = isSaved ? IconIndex.v2.BookmarkFill : IconIndex.v2.Bookmark;

  const toggle = () => {
    // `isSaved` still holds the state from before the press, so the event goes out for a save and
    // not for a removal.
    if (!isSaved) BrazeCustomEvents.scholarshipSaved(scholarship);
    toggleSave(documentId);
  };
  // The face is 46 wide, and a hitSlop of 10 on each side widens the touch area to as much as 66.
  // The label names what a press will do, while `aria-pressed` tells the present state.
  return (
    <PressToScale
      aria-label={`${isSaved ? 'Remove' : 'Save'} ${attributes.name}`}
      aria-pressed={isSaved}
      hitSlop={10}
      onPress={toggle}
      style={styles.bookmark}
    >
      <Animated.View style={[styles.bookmarkFace, isSaved ? savedFace : openFace]}>
        <Icon width={20} height={20} color={brand.white} />
      </Animated.View>
    </PressToScale>
  );
}

/**
 * Both faces are built once and not per render. Switching from one to the other changes only the
 * background colour, over 300 ms.
 */
const face = (backgroundColor: string) =>
  cssTransition('backgroundColor', { backgroundColor }, { duration: 300, easing: 'ease-in-out' });
const savedFace = face(brand.lightPurple);
const openFace = face(brand.boldPurple);

/**
 * Side of the square save button. The titles reserve the same height and, with a small gap, the
 * same width on the right, so a name doesn't run under the button.
 */
const BOOKMARK = 46;
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  card: { ...shadowStyle, borderRadius: radius.lg, backgroundColor: colors.brand.white },
  body: { gap: spacing.sm, padding: spacing.sm },
  titles: { minHeight: BOOKMARK, paddingRight: BOOKMARK + spacing.xs },
  amount: {
    alignItems: 'center',
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.xs,
    borderRadius: radius.mdlg,
    backgroundColor: colors.success[50],
  },
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.xs,
    paddingTop: spacing.xs,
    borderTopWidth: 1,
    borderTopColor: colors.neutrals[200],
  },
  deadline: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  bookmark: { position: 'absolute', top: spacing.sm, right: spacing.sm },
  bookmarkFace: {
    width: BOOKMARK,
    height: BOOKMARK,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.mdlg,
  },
}));
