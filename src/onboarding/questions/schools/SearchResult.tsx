/*
 * Draws the rows of the search results, which join into one bordered block with rounded ends. The
 * school and the major variant each turn their entry into an icon, a title and a detail, and bind
 * the entry to the press. Both then go through the same row, which keeps only whether it is
 * pressed; whether it is selected comes from outside.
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
 * The first and last flags come from the list, as a row doesn't know its neighbours.
 */
type RowProps = { isSelected: boolean; isFirst: boolean; isLast: boolean };
type SchoolProps = RowProps & { school: SelectedSchool; onPress: (school: SelectedSchool) => void };
type MajorProps = RowProps & { major: SelectedMajor; onPress: (major: SelectedMajor) => void };

export function SchoolSearchResult({ school, onPress, ...row }: SchoolProps) {
  // Empty parts are filtered out so that no separator is left hanging: Crown Point, IN and a
  // public school give "Crown Point, IN · Public", while an unknown place gives just "Public".
  const detail = [placeOf(school), school.isPublic ? 'Public' : 'Private'].filter(Boolean).join(' · ');
  return <Row {...row} icon="university" title={school.name} detail={detail} onPress={() => onPress(school)} />;
}

/**
 * The category is optional. Without it the row has one line, and its label is the title alone.
 */
export function MajorSearchResult({ major, onPress, ...row }: MajorProps) {
  const { promptText, primaryCategory } = major;
  return <Row {...row} icon="briefcase" title={promptText} detail={primaryCategory} onPress={() => onPress(major)} />;
}

const { brand, neutrals } = lightTheme.colors;

type Props = RowProps & PicturedTextProps & { onPress: () => void };

function Row({ icon, title, detail, isSelected, isFirst, isLast, onPress }: Props) {
  const [isPressed, setIsPressed] = useState(false);
  // The rest state spells out a scale of 1, so the transition has a value to run back to on
  // release.
  const stretch = { transform: [{ scaleX: isPressed ? 1.05 : 1 }] };
  // The bookmark fades and turns while the finger is down and returns on release. The tile colour
  // behind it waits 250 ms and then takes 250 ms, so a newly selected row has its full colour
  // after half a second.
  const turn = {
    opacity: isPressed ? 0.4 : 1,
    transform: [{ scale: isPressed ? 1.05 : 1 }, { rotate: isPressed ? '90deg' : '0deg' }],
  };
  // Held in a capitalised name because JSX takes a lowercase tag for a built-in element.
  const Bookmark = isSelected ? IconIndex.v2.BookmarkFill : IconIndex.v2.Bookmark;

  return (
    <Pressable
      role="checkbox"
      aria-checked={isSelected}
      aria-label={detail ? `${title}, ${detail}` : title}
      onPress={onPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
    >
      <Animated.View style={cssTransition('transform', stretch, { duration: 250 })}>
        <Animated.View
          style={[
            row,
            isFirst && firstRow,
            isLast && lastRow,
            cssTransition(
              'backgroundColor',
              { backgroundColor: isSelected ? brand.lightBlue : brand.white },
              { duration: 250, delay: 250 },
            ),
          ]}
        >
          <PicturedText icon={icon} title={title} detail={detail} tileColor={neutrals[50]} />
          <Animated.View style={[mark, cssTransition(['opacity', 'transform'], turn, { duration: 250 })]}>
            <Bookmark width={16} height={16} color={isSelected ? brand.boldPurple : neutrals[400]} />
          </Animated.View>
        </Animated.View>
      </Animated.View>
    </Pressable>
  );
}

const { radius, spacing } = lightTheme;
/**
 * There is no top border here: each row draws the line below itself, and only the first adds one
 * on top. Three rows thus have four lines, and none is doubled between neighbours.
 */
const row = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.sm,
  padding: spacing.xs + 4,
  borderColor: neutrals[200],
  borderLeftWidth: 1,
  borderRightWidth: 1,
  borderBottomWidth: 1,
} as const;
const firstRow = { borderTopWidth: 1, borderTopLeftRadius: radius.lg, borderTopRightRadius: radius.lg };
const lastRow = { borderBottomLeftRadius: radius.lg, borderBottomRightRadius: radius.lg };
const mark = { width: 20, height: 20, alignItems: 'center', justifyContent: 'center' } as const;
