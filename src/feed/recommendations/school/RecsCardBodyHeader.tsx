import { type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet, UnistylesRuntime } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { carouselGeometry } from '@/design/carousel/carouselGeometry';
import { CAROUSEL_RENDERERS } from '@/design/carousel/carouselRenderers';
import { ImageCarousel } from '@/design/carousel/ImageCarousel';
import { InfiniteScrollCarousel } from '@/design/carousel/InfiniteScrollCarousel';
import { PicturePlace } from '../parts/PicturePlace';
import { RecsCardBodyHeaderSchoolInfo } from './RecsCardBodyHeaderSchoolInfo';
import { useRecsCardContext } from './recsCardContext';
import { useRecsCardPictures } from './useRecsCardPictures';

type Props = {
  style?: StyleProp<ViewStyle>;
  /** Photos to swipe through without an end, in place of those that pass by themselves. */
  infiniteCarousel?: boolean;
  isPrompt?: boolean;
};

/** The school's pictures, and over them who it is. */
export function RecsCardBodyHeader({ style, infiniteCarousel = false, isPrompt = false }: Props) {
  const { rec, fullScreen, onApplyPress } = useRecsCardContext();
  const { verified, fast_tracked } = rec.entityPayload;
  const pictures = useRecsCardPictures(rec.entityPayload);
  return (
    <View style={[styles.area, infiniteCarousel && styles.asHighAsPhotos, style]}>
      <PicturePlace isEmpty={pictures.length === 0}>
        {({ width, height }) => {
          // another set of pictures begins with its first one
          const key = `${rec.entityId} ${pictures.length} ${width} ${height}`;
          return infiniteCarousel ? (
            <InfiniteScrollCarousel key={key} dataList={pictures} renderer={CAROUSEL_RENDERERS.PARALLAX_PHOTO} isLazy />
          ) : (
            <ImageCarousel
              key={key}
              sources={pictures}
              width={width}
              height={height}
              autoScrollCarousel={!fullScreen}
            />
          );
        }}
      </PicturePlace>
      <View style={styles.badges}>
        {fast_tracked && (
          <NovariButton
            type="secondary"
            size="sm"
            color="brand-gradient"
            IconLeading={IconIndex.v2.Lightning}
            title="Apply on Novari"
            onPress={() => onApplyPress?.(rec)}
          />
        )}
        {verified && (
          // looks like a button, but only tells something
          <View style={styles.sign}>
            <NovariButton
              role="img"
              aria-label="Verified"
              tabIndex={-1}
              type="secondary"
              size="sm"
              color="gray"
              IconLeading={IconIndex.v2.CheckVerified}
              title="Verified"
            />
          </View>
        )}
      </View>
      <RecsCardBodyHeaderSchoolInfo isPrompt={isPrompt} clearTop={fast_tracked || verified ? BADGES_HEIGHT : 0} />
    </View>
  );
}

/** With the space around them. */
const BADGES_HEIGHT = 52;
/** Of the photos that one swipes through: they keep their form. */
const PHOTO_HEIGHT = carouselGeometry(UnistylesRuntime.screen.width).itemWidth / 0.83;

const styles = StyleSheet.create(({ spacing }, { breakpoint }) => ({
  area: { flex: 1, overflow: 'hidden' },
  // what lies on the photos stays on them
  asHighAsPhotos: { maxHeight: PHOTO_HEIGHT, marginVertical: 'auto' },
  badges: {
    position: 'absolute',
    top: spacing.xs,
    left: 0,
    right: spacing.xs,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: breakpoint === 'iPhoneSE' ? spacing.xxs : spacing.xs,
  },
  sign: { pointerEvents: 'none' },
}));
