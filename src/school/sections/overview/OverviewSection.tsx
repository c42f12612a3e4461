/*
 * Gathers what the two sides of the first card need and hands it to the card that holds them. The
 * fast-track data is read once here, so that both sides agree on it. The pill's entrance is kept
 * here too, above the closed side that shows it.
 */
import { useEffect } from 'react';
import { Easing, useSharedValue, withDelay, withSequence, withTiming } from 'react-native-reanimated';
import { usePartnerColors } from '@/school/cards/usePartnerColors';
import { useSchoolData } from '@/school/profile/SchoolContext';
import type { SchoolSectionProps } from '../SchoolSectionProps';
import { OverviewSectionCollapsed } from './OverviewSectionCollapsed';
import { OverviewSectionExpanded } from './OverviewSectionExpanded';
import { SchoolDetailsSectionCard } from './SchoolDetailsSectionCard';
import { useFastTrackData } from './useFastTrackData';

/** The first card: who the school is. As the student goes on to the others it becomes the page's header. */
export function OverviewSection({
  expanded,
  collapsedHeight,
  carouselProgress,
  onExpandPress,
  onPillPress,
}: SchoolSectionProps) {
  const { schoolColors } = useSchoolData({ schoolDataGuaranteed: true });
  const { isPartnered } = usePartnerColors();
  const fastTrackData = useFastTrackData();
  // The flag may become true after the first render; until then the pill's values wait at their
  // start.
  const slam = useSlam(fastTrackData.showFastTrackData);

  return (
    <SchoolDetailsSectionCard
      expanded={expanded}
      carouselProgress={carouselProgress}
      collapsedHeight={collapsedHeight}
      partnerColors={isPartnered ? schoolColors : undefined}
      collapsedChildren={({ maxHeight }) => (
        <OverviewSectionCollapsed
          {...{ maxHeight, expanded, carouselProgress, onExpandPress, onPillPress, fastTrackData }}
          slamScale={slam.scale}
          slamOpacity={slam.opacity}
        />
      )}
      expandedChildren={<OverviewSectionExpanded fastTrackData={fastTrackData} />}
    />
  );
}

/**
 * Scale and opacity share this, so that the pill is fully visible at the moment it lands.
 */
const FALL = { duration: 200, easing: Easing.out(Easing.quad) };

/** The fast-track pill falls onto the card and bounces, once. */
function useSlam(isShown: boolean) {
  // Larger than life and, with an opacity of 0, unseen until the fall begins.
  const scale = useSharedValue(1.6);
  const opacity = useSharedValue(0);
  useEffect(() => {
    // The opacity doubles as the mark that the fall has begun: once it is above 0, a flag that
    // goes off and on again doesn't replay it.
    if (!isShown || opacity.value > 0) return;
    opacity.value = withDelay(200, withTiming(1, FALL));
    const bounce = [withTiming(1.03, { duration: 100 }), withTiming(1, { duration: 100 })] as const;
    // After the wait of 200 ms it shrinks from 1.6 to 0.94 in 200 ms, swings to 1.03 and settles
    // at 1, each in 100 ms, so it rests after 600 ms.
    scale.value = withDelay(200, withSequence(withTiming(0.94, FALL), ...bounce));
  }, [isShown, scale, opacity]);
  return { scale, opacity };
}
