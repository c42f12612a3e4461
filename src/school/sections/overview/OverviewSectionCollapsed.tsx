/*
 * Draws the closed side of the first card and turns it into the page's header as the carousel
 * moves on. Pill, button, description and badges fade between progress 1 and 1.5, while the name
 * shifts and scales until 2. Long names are left to MorphingSchoolName, which has already put the
 * short form in place by then. A missing progress value counts as 0, so the card then stays in its
 * full form.
 */
import { type Href, router } from 'expo-router';
import { useState } from 'react';
import { Pressable, useWindowDimensions, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { ThiingsBadge } from '@/design/surfaces/ThiingsBadge';
import { NovariAnimatedText } from '@/design/text/NovariAnimatedText';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { ExpandButton } from '@/school/cards/ExpandButton';
import { useIsOpen } from '@/school/cards/useIsOpen';
import { usePartnerColors } from '@/school/cards/usePartnerColors';
import { useSchoolData } from '@/school/profile/SchoolContext';
import type { FastTrack } from './fastTrack';
import { getLocation } from './getLocation';
import { MorphingSchoolName, useNameColor } from './MorphingSchoolName';
import { SchoolDetailsExternalCta } from './SchoolDetailsExternalCta';

type Props = {
  /**
   * Used as a fixed height, but only when the school has a description to fill it.
   */
  maxHeight: number;
  fastTrackData: FastTrack;
  onExpandPress: () => void;
  carouselProgress?: SharedValue<number>;
  /**
   * Called for a press on the name once the card has become the header, not for the fast-track
   * pill.
   */
  onPillPress?: () => void;
  expanded?: SharedValue<number>;
  /** The entrance of the fast-track pill. */
  slamScale: SharedValue<number>;
  slamOpacity: SharedValue<number>;
};

/** A longer name gives way to the short one on the way to the second card. */
const LONG_NAME = 40;
/** A longer name takes two lines, for which the small header has less room. */
const ONE_LINE = 30;
/**
 * A number rather than a height taken from the content, so that it can be multiplied down to 0 as
 * the pill leaves.
 */
const PILL_HEIGHT = 32;

/** The school in short. From the second card to the third it shrinks to the page's header, of which only the name is left. */
export function OverviewSectionCollapsed({
  maxHeight,
  fastTrackData: { showFastTrackData, fastTrackURL },
  onExpandPress,
  carouselProgress,
  onPillPress,
  expanded,
  slamScale,
  slamOpacity,
}: Props) {
  const { schoolData, schoolColors } = useSchoolData({ schoolDataGuaranteed: true });
  const { isPartnered } = usePartnerColors();
  const isExpanded = useIsOpen(expanded);
  const fullName = schoolData.NAME ?? '';
  // With || an empty short name falls back to the full one as well, which ?? would let through.
  const shortName = schoolData.NOVARI_NAME_SHORT || fullName;
  const isLong = fullName.length > LONG_NAME;
  // Only names of 31 to 40 characters are scaled down to 0.85. A longer one has been replaced by
  // its short form before the header is reached, and a shorter one fits on a line as it is.
  const smallScale = !isLong && fullName.length > ONE_LINE ? 0.85 : 1;
  const colouring = {
    carouselProgress,
    isPartnered,
    partnerColor: schoolColors.lighter,
  };
  const nameColor = useNameColor(colouring);
  const location = getLocation(schoolData);

  const column = useAnimatedStyle(() => ({
    paddingTop: interpolate(carouselProgress?.value ?? 0, [1, 2], [lightTheme.spacing.xs, 0], 'clamp'),
  }));
  // The 40 of padding keeps the name clear of the button in the corner and is given back by 1.3,
  // when that button has faded. A long name sets no height, because its wrapped words decide that
  // themselves. The scaling starts from the left edge, as transformOrigin is 'left', so the name
  // doesn't drift inwards while it shrinks.
  const header = useAnimatedStyle(() => {
    const place = carouselProgress?.value ?? 0;
    return {
      paddingRight: interpolate(place, [1, 1.3], [40, 0], 'clamp'),
      height: isLong ? undefined : interpolate(place, [1, 2], [40, 34], 'clamp'),
      transform: [
        { translateX: interpolate(place, [1, 2], [0, 4], 'clamp') },
        { translateY: isLong ? interpolate(place, [1, 2], [-2, 5], 'clamp') : -2 },
        { scale: interpolate(place, [1, 2], [1, smallScale], 'clamp') },
      ],
    };
  });
  // An invisible view still catches touches. From about 1.27 on, where the opacity drops below
  // 0.1, presses therefore go through to what lies beneath the button.
  const button = useAnimatedStyle(() => {
    const opacity = interpolate(carouselProgress?.value ?? 0, [1, 1.3], [1, 0], 'clamp');
    return { opacity, pointerEvents: opacity < 0.1 ? 'none' : 'auto' };
  });
  // Shared by the description and the badges, which are gone at 1.5, the point after which a press
  // on the name counts as one on the header.
  const rest = useAnimatedStyle(() => ({
    opacity: interpolate(carouselProgress?.value ?? 0, [1, 1.5], [1, 0], 'clamp'),
  }));

  return (
    <Animated.View
      style={[
        // without a description the rest stands together, not around a gap
        schoolData.ABOUT_US ? { height: maxHeight, justifyContent: 'space-between' } : null,
        { gap: lightTheme.spacing.xxs },
        column,
      ]}
    >
      {/* together, so that the name is on top once the pill has gone */}
      <View>
        {showFastTrackData && (
          <FastTrackPill
            route={`/school/${schoolData.INUN_ID}/${fastTrackURL}`}
            carouselProgress={carouselProgress}
            slamScale={slamScale}
            slamOpacity={slamOpacity}
          />
        )}
        <Pressable
          aria-label={fullName}
          onPress={() => {
            // Read at the moment of the press, so swiping needs no render. Up to 1.5 a press on
            // the name does nothing.
            if ((carouselProgress?.value ?? 0) > 1.5) onPillPress?.();
          }}
        >
          <Animated.View style={[{ justifyContent: 'center', transformOrigin: 'left' }, header]}>
            {isLong ? (
              <MorphingSchoolName fullName={fullName} shortName={shortName} {...colouring} />
            ) : (
              <NovariAnimatedText
                type="body"
                weight="bold"
                numberOfLines={2}
                adjustsFontSizeToFit
                style={[{ fontSize: 18, lineHeight: 20 }, nameColor]}
              >
                {fullName}
              </NovariAnimatedText>
            )}
          </Animated.View>
        </Pressable>
      </View>
      {!!schoolData.ABOUT_US && (
        <Animated.View style={[{ flexShrink: 1 }, rest]}>
          <About>{schoolData.ABOUT_US}</About>
        </Animated.View>
      )}
      <Animated.View style={[footer, rest]}>
        {!!location && <ThiingsBadge icon="pin" label={location} containerStyle={styles.location} />}
        <ThiingsBadge icon="school" label="4 year college" textStyle={styles.college} />
      </Animated.View>
      <Animated.View style={[corner, button]}>
        <ExpandButton title="Overview" isExpanded={isExpanded} onPress={onExpandPress} />
      </Animated.View>
    </Animated.View>
  );
}

/**
 * Both the text's line height and the divisor in the line count; the two must stay equal or lines
 * get cut off.
 */
const ABOUT_LINE = 18;
const MOST_ABOUT_LINES = 10;

/** As many lines of a description as the closed card has room for, from its first layout on. */
function About({ children }: { children: string }) {
  const { fontScale } = useWindowDimensions();
  // It has to start at the maximum. The view is only as high as its text or the room it gets, so a
  // low start would measure a low view and stay there.
  const [lines, setLines] = useState(MOST_ABOUT_LINES);
  // Lines grow with the system's font size, hence fontScale. At a scale of 1 a height of 100 gives
  // 100 / 18 + 0.1 = 5.66, so 5 lines. The 0.1 forgives a height that comes out slightly short:
  // 89.5 still counts as 5 lines. At least 1 is needed, since numberOfLines={0} means no limit.
  const fillRoom = (height: number) => setLines(Math.max(1, Math.floor(height / (ABOUT_LINE * fontScale) + 0.1)));
  return (
    <View onLayout={({ nativeEvent }) => fillRoom(nativeEvent.layout.height)} style={styles.about}>
      <NovariText type="body" size="smmd" weight="regular" numberOfLines={lines} style={styles.aboutText}>
        {children}
      </NovariText>
    </View>
  );
}

type PillProps = Pick<Props, 'carouselProgress' | 'slamScale' | 'slamOpacity'> & { route: Href };

/** By itself: it may appear late, and an animated style that is older than its view starts from old values. */
function FastTrackPill({ route, carouselProgress, slamScale, slamOpacity }: PillProps) {
  const pill = useAnimatedStyle(() => {
    // The share of the pill that is left: 1 up to the second card, 0.5 at 1.15, where it is 16
    // high, and 0 from 1.3 on.
    const left = interpolate(carouselProgress?.value ?? 0, [1, 1.3], [1, 0], 'clamp');
    // Entrance and departure are multiplied, so a swipe during the fall can't bring the pill back,
    // and both have to be at 1 for it to show fully.
    const opacity = slamOpacity.value * left;
    return {
      opacity,
      // it gives up its place, or the name would stand below the small header
      height: PILL_HEIGHT * left,
      marginBottom: lightTheme.spacing.xs * left,
      transform: [{ scale: slamScale.value }],
      pointerEvents: opacity < 0.1 ? 'none' : 'auto',
    };
  });
  return (
    <Animated.View style={[{ alignSelf: 'flex-start' }, pill]}>
      <SchoolDetailsExternalCta
        label="Fast Track"
        thiingsIcon={ThiingsIndex.rocketsled}
        iconStyle={styles.mirrored}
        onPress={() => router.navigate(route)}
      />
    </Animated.View>
  );
}

const footer = plainStyle({ flexDirection: 'row', gap: lightTheme.spacing.xs });
/**
 * Placed absolutely, so it takes no room in the column; the name's right padding keeps the space
 * free.
 */
const corner = plainStyle({
  position: 'absolute',
  top: lightTheme.spacing.xxs,
  right: 0,
  padding: lightTheme.spacing.xxs,
  borderRadius: lightTheme.radius.mdlg,
  backgroundColor: lightTheme.colors.neutrals[50],
});

/**
 * The description and the location may shrink, which leaves the other parts their full size. The
 * hidden overflow cuts surplus lines until the first layout has set the line count.
 */
const styles = StyleSheet.create(({ colors }) => ({
  about: { flexShrink: 1, minHeight: 0, overflow: 'hidden' },
  aboutText: { lineHeight: ABOUT_LINE },
  location: { flexShrink: 1 },
  // the sled would leave the card
  mirrored: { transform: [{ scaleX: -1 }] },
  college: { color: colors.brand.boldPurple },
}));
