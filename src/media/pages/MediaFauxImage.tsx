/*
 * Shows one photo twice: blurred and cropped to fill the page, and whole on top of it, within the
 * area that useClearOfThumbnails gives. Near the bottom comes either the notice of a failed load
 * with its retry or the callout that asks for more media, never both. The failure decides between
 * them, and the student can close the callout.
 */
import { useState } from 'react';
import { View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { NovariImageCloudinary } from '@/design/images/NovariImageCloudinary';
import { LoadFailure } from '@/design/surfaces/LoadFailure';
import type { SchoolColors } from '@/school/profile/parseSchoolColors';
import { STRIP_HEIGHT, useClearOfThumbnails, useFooterRoom } from '../gallery/galleryMeasures';
import { useGalleryFailure } from '../galleryData/useGalleryFailure';
import { PageShade } from './PageShade';
import { RequestMediaCallout } from './RequestMediaCallout';

type Props = {
  imageUrl: string;
  schoolColors: SchoolColors;
  /**
   * Goes to the callout, whose store compares ids as text: 7 and '7' are the same school.
   */
  inunId: number | string;
  schoolName: string;
  thumbnailStripHeight: SharedValue<number>;
};

/** The only page of a school for which nobody has chosen pictures yet: its own photo. */
export function MediaFauxImage({ imageUrl, schoolColors, inunId, schoolName, thumbnailStripHeight }: Props) {
  // Kept apart from the failure: a callout that was closed stays closed after a successful retry.
  // It is open again when the page is mounted anew.
  const [isCalloutShown, setIsCalloutShown] = useState(true);
  const clear = useClearOfThumbnails(thumbnailStripHeight);
  const { hasFailed, tryAgain } = useGalleryFailure();
  // Counts with the fixed STRIP_HEIGHT and not with the shared value, which goes to the photo's
  // area alone. So both boxes have the same place, 16 above the room for strip and footer.
  const calloutBottom = useFooterRoom() + STRIP_HEIGHT + 16;

  return (
    <View style={[styles.page, { backgroundColor: schoolColors.darker }]}>
      <NovariImageCloudinary uri={imageUrl} contentFit="cover" blurRadius={40} style={StyleSheet.absoluteFill} />
      <Animated.View style={clear}>
        <NovariImageCloudinary
          uri={imageUrl}
          contentFit="contain"
          alt={schoolName ? `Photo of ${schoolName}` : 'Photo'}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
      <PageShade />
      {hasFailed && (
        <View style={[styles.callout, styles.failure, { bottom: calloutBottom }]}>
          <LoadFailure text="We couldn't load the other photos and videos." onRetry={tryAgain} />
        </View>
      )}
      {isCalloutShown && !hasFailed && (
        <View style={[styles.callout, { bottom: calloutBottom }]}>
          <RequestMediaCallout
            inunId={inunId}
            schoolName={schoolName}
            schoolColors={schoolColors}
            onClose={() => setIsCalloutShown(false)}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The callout style has no `bottom`, because that is worked out in the component from a hook and
 * added inline.
 */
const styles = StyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, overflow: 'hidden' },
  callout: { position: 'absolute', left: 0, right: 0 },
  failure: { marginHorizontal: spacing.md, borderRadius: 24, backgroundColor: colors.brand.white },
}));
