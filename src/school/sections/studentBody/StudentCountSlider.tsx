/*
 * Marks a school's size on a track beneath three growing groups of students, with the counts
 * written below. The open state picks the count that counts as the main one; that count sets the
 * thumb's step and stands on top in large letters. When the state changes, CSS transitions move
 * the thumb and swap the two counts. Without a total, the full-time count stays the main one even
 * when open.
 */
import { useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { Utils } from '@/core/utils/Utils';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariAnimatedText } from '@/design/text/NovariAnimatedText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { getStudentCountStep } from './studentCountStep';

type Props = {
  /** Those who study full-time. */
  totalUndergrads: number;
  /** With those who study part-time. */
  totalStudents: number;
  /**
   * Picks the main count: false for the full-time students, true for all, provided that the total
   * isn't 0.
   */
  isExpanded: boolean;
};

const { brand, neutrals } = lightTheme.colors;
/** Of a count with its caption, at the usual size of letters. */
const LABEL_HEIGHT = 50;

/** Where each picture of a group stands in its box. */
const groups = [
  [[5, 5]],
  [
    [0, 5],
    [6, 0],
    [12, 5],
  ],
  [
    [0, 5],
    [6, 0],
    [12, 5],
    [3, 10],
    [9, 10],
  ],
] as const;

/** A scale from a small school to a large one. Closed it marks the full-time students, open all. */
export function StudentCountSlider({ totalUndergrads, totalStudents, isExpanded }: Props) {
  // This condition and the isMain values below have to agree, or the thumb would mark a count
  // other than the one on top.
  const step = getStudentCountStep(isExpanded && totalStudents ? totalStudents : totalUndergrads);
  // Each step is a quarter of the track: step 1 puts the thumb at 0%, step 3 at 50% and step 5 at
  // 100%. The number of places in a group serves as its key, so no two groups may have the same
  // size.
  return (
    <View style={styles.block}>
      <View style={styles.track} aria-hidden>
        <View style={styles.groups}>
          {groups.map((places) => (
            <View key={places.length} style={styles.group}>
              {places.map(([left, top]) => (
                <NovariImage
                  key={`${left} ${top}`}
                  source={ThiingsIndex.studentHoldingPapers}
                  contentFit="contain"
                  style={[styles.student, { left, top }]}
                />
              ))}
            </View>
          ))}
        </View>
        <Animated.View style={[thumb, cssTransition('left', { left: `${(step - 1) * 25}%` })]} />
      </View>
      <View style={styles.labels}>
        <Count caption="Undergrad Students" count={totalUndergrads} isMain={!isExpanded || !totalStudents} />
        {totalStudents > 0 && (
          <Count caption="Total Students (Includes Grad Students)" count={totalStudents} isMain={isExpanded} />
        )}
      </View>
    </View>
  );
}

/** The count that the scale marks stands on top, the other one small below it. */
function Count({ caption, count, isMain }: { caption: string; count: number; isMain: boolean }) {
  // The distance grows with the user's letter size, since the labels do too: at a scale of 1.5 the
  // lower count sits 50 * 1.5 = 75 down.
  const { fontScale } = useWindowDimensions();
  return (
    <Animated.View
      style={[
        label,
        cssTransition('transform', { transform: [{ translateY: isMain ? 0 : LABEL_HEIGHT * fontScale }] }),
      ]}
    >
      <NovariAnimatedText
        type="body"
        weight="bold"
        style={cssTransition(['fontSize', 'color'], {
          fontSize: isMain ? 20 : 12,
          color: isMain ? neutrals[900] : brand.boldPurple,
        })}
      >
        {Utils.formatNumberToShort(count)}
      </NovariAnimatedText>
      <NovariAnimatedText
        type="body"
        size="sm"
        weight="regular"
        numberOfLines={1}
        adjustsFontSizeToFit
        style={cssTransition('color', { color: isMain ? neutrals[900] : neutrals[500] })}
      >
        {caption}
      </NovariAnimatedText>
    </Animated.View>
  );
}

/**
 * Centred on its point of the track: the margin of -10 is half its width, and the top of -6 is
 * half of 8 - 20, the track's height less its own.
 */
const thumb = plainStyle({
  position: 'absolute',
  top: -6,
  width: 20,
  height: 20,
  marginLeft: -10,
  borderWidth: 2,
  borderRadius: 10,
  borderColor: brand.lightPurple,
  backgroundColor: brand.boldPurple,
});
/**
 * Both counts start from the same place, and only translateY tells them apart, which lets them
 * change places smoothly.
 */
const label = plainStyle({ position: 'absolute', top: 0, right: 0, left: 0, alignItems: 'center' });

/**
 * Pictures and labels are positioned absolutely and take no room, so it is reserved here. The
 * groups reach 15 + 30 - 8 = 37 above the track, within the paddingTop of 40. The labels get 50
 * for the upper count and 40 for the lower, both scaled. A group's 32 by 30 holds pictures of 20
 * with offsets up to 12 and 10.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }, { fontScale }) => ({
  block: { alignItems: 'center', gap: spacing.sm, paddingTop: 40 },
  track: { width: '90%', height: 8, borderRadius: radius.full, backgroundColor: colors.neutrals[200] },
  groups: {
    position: 'absolute',
    right: 0,
    bottom: 15,
    left: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  group: { width: 32, height: 30 },
  student: { position: 'absolute', width: 20, height: 20 },
  labels: { width: '100%', height: (LABEL_HEIGHT + 40) * fontScale },
}));
