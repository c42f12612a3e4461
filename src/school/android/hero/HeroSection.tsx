import { memo, useRef } from 'react';
import { type LayoutRectangle, useWindowDimensions, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { type ElementLocation, LocationAwareView } from '@/design/detail/LocationAwareView';
import type { SheetHandle } from '@/design/sheets/Sheet';
import { BrandGradient } from '@/design/surfaces/BrandGradient';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { NovariText } from '@/design/text/NovariText';
import { LocationButton } from '@/institutions/LocationButton';
import { SchoolBase } from '@/school/profile/SchoolBase';
import { SchoolBottomSheetModal } from '@/school/profile/SchoolBottomSheetModal';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { ratingEmojis, toRating } from '@/school/tools/ratingScale';
import { LocationInfo } from './LocationInfo';

const LOW_SCREEN = 640;

type Props = {
  setSchoolNameLayout: (layout: ElementLocation) => void;
  /** The size of the school's name, which somebody else draws over the name block. */
  schoolNameDimensions?: LayoutRectangle;
};

/** The school's photos with where it is, and what the student thinks of it. */
export const HeroSection = memo(function HeroSection({ setSchoolNameLayout, schoolNameDimensions }: Props) {
  const { score } = useSchoolData({ schoolDataGuaranteed: true });
  const { height } = useWindowDimensions();
  const sheet = useRef<SheetHandle>(null);
  const rating = toRating(score);

  return (
    <View collapsable={false} style={[styles.hero, { height: height / 2 }]}>
      {/* shows where a school has no photos */}
      <BrandGradient style={styles.backdrop} />
      <SchoolBase.ImageCarousel />
      {/* without the name's size it would lack room for it, and the name would jump */}
      {schoolNameDimensions && (
        <LocationAwareView
          locationName="schoolName"
          registerFn={(_, layout) => setSchoolNameLayout(layout)}
          pageHeight={height}
          // on a low screen it would reach up into the header
          style={[styles.name, { bottom: height < LOW_SCREEN ? '26%' : '40%' }]}
        >
          <SchoolBase.BlurredInfo schoolNameDimensions={schoolNameDimensions} />
          {rating !== undefined && (
            <View style={styles.rating}>
              <NovariText type="body" size="sm" weight="medium">
                {ratingEmojis[rating]} Your Rating: {score}
              </NovariText>
            </View>
          )}
        </LocationAwareView>
      )}
      <LocationButton
        onPress={() => sheet.current?.present()}
        style={styles.location}
        pillStyle={{ ...shadowStyle, borderRadius: 12 }}
      />
      <SchoolBottomSheetModal ref={sheet} title="Location Info">
        <LocationInfo />
      </SchoolBottomSheetModal>
    </View>
  );
});

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  hero: { width: '100%' },
  backdrop: { ...StyleSheet.absoluteFill },
  name: { position: 'absolute', left: 12, right: 12, zIndex: 1, pointerEvents: 'none' },
  rating: {
    alignSelf: 'flex-start',
    marginTop: spacing.xs,
    paddingHorizontal: spacing.xs,
    paddingVertical: spacing.xxs,
    borderRadius: radius.full,
    backgroundColor: colors.brand.white,
  },
  // above the dots of the photos
  location: { position: 'absolute', right: 12, bottom: 28, zIndex: 1 },
}));
