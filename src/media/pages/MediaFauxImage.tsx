import { useState } from 'react';
import { View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { NovariImageCloudinary } from '@/design/images/NovariImageCloudinary';
import type { SchoolColors } from '@/school/profile/parseSchoolColors';
import { STRIP_HEIGHT, useClearOfThumbnails, useFooterRoom } from '../gallery/galleryMeasures';
import { RequestMediaCallout } from './RequestMediaCallout';

type Props = {
  imageUrl: string;
  schoolColors: SchoolColors;
  inunId: number | string;
  schoolName: string;
  thumbnailStripHeight: SharedValue<number>;
};

/** The only page of a school for which nobody has chosen pictures yet: its own photo. */
export function MediaFauxImage({ imageUrl, schoolColors, inunId, schoolName, thumbnailStripHeight }: Props) {
  const [isCalloutShown, setIsCalloutShown] = useState(true);
  const clear = useClearOfThumbnails(thumbnailStripHeight);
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
      {isCalloutShown && (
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

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  callout: { position: 'absolute', left: 0, right: 0 },
});
