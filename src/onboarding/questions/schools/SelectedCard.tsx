/*
 * Draws the cards of schools and majors that are already selected, where a press on any part of a
 * card removes the entry. Each variant picks its texts and binds the id, and a shared card handles
 * the press and its colours. The card doesn't take itself away: it disappears once the parent no
 * longer passes the entry.
 */
import { useState } from 'react';
import { Pressable } from 'react-native';
import Animated from 'react-native-reanimated';
import { IconIndex } from '@/design/assets/IconIndex';
import { cssTransition } from '@/design/motion/cssTransition';
import { lightTheme } from '@/design/theme/lightTheme';
import { PicturedText, type PicturedTextProps } from './PicturedText';
import { placeOf, type SelectedMajor, type SelectedSchool } from './selections';

/**
 * The id is enough here, since the entry to remove is already in the parent's list.
 */
type OnRemove = (id: number) => void;

/**
 * A school read from a stored answer has no city or state, so its detail is an empty string and
 * the card shows the name alone.
 */
export function SelectedSchoolCard({ school, onRemove }: { school: SelectedSchool; onRemove: OnRemove }) {
  return <Card icon="university" title={school.name} detail={placeOf(school)} onPress={() => onRemove(school.id)} />;
}

export function SelectedMajorCard({ major, onRemove }: { major: SelectedMajor; onRemove: OnRemove }) {
  const { id, promptText, primaryCategory } = major;
  return <Card icon="briefcase" title={promptText} detail={primaryCategory} onPress={() => onRemove(id)} />;
}

const { brand, error, neutrals, purple } = lightTheme.colors;
/**
 * Shared by the border, the background and the mark, so that they change colour in step. The
 * icon's own colour is a plain prop and switches at once.
 */
const change = { duration: 250 };

/** Turns red under the finger: a press takes it away. */
function Card({ icon, title, detail, onPress }: PicturedTextProps & { onPress: () => void }) {
  const [isPressed, setIsPressed] = useState(false);
  // Both states name the same two properties, as the transition needs a start and an end for each.
  const look = isPressed
    ? { borderColor: error[500], backgroundColor: error[50] }
    : { borderColor: purple[200], backgroundColor: brand.lightBlue };

  return (
    <Pressable
      role="button"
      aria-label={`Remove ${title}`}
      onPress={onPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
    >
      <Animated.View style={[card, cssTransition(['borderColor', 'backgroundColor'], look, change)]}>
        <PicturedText icon={icon} title={title} detail={detail} tileColor={brand.white} />
        <Animated.View
          style={[
            mark,
            cssTransition('backgroundColor', { backgroundColor: isPressed ? error[500] : neutrals[200] }, change),
          ]}
        >
          <IconIndex.v2.BookmarkFill width={15} height={15} color={isPressed ? brand.white : neutrals[500]} />
        </Animated.View>
      </Animated.View>
    </Pressable>
  );
}

const { radius, spacing } = lightTheme;
/**
 * Bordered and rounded on all sides, unlike a search result, because each card stands by itself.
 */
const card = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.sm,
  padding: spacing.xs + 4,
  borderWidth: 1,
  borderRadius: radius.lg,
} as const;
const mark = { width: 28, height: 28, alignItems: 'center', justifyContent: 'center', borderRadius: 14 } as const;
