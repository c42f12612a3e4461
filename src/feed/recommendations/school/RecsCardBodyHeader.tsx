/*
 * Stacks two layers: the school's pictures in a `PicturePlace`, and over them a row of badges and
 * the box that names the school. The card's context supplies the record, `useRecsCardPictures` its
 * photos, and `infiniteCarousel` picks the carousel that shows them. The badge row is measured,
 * and its lower edge goes to the info box as `clearTop`, so the box learns how much of the top is
 * taken.
 */
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet, UnistylesRuntime } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { carouselGeometry } from '@/design/carousel/carouselGeometry';
import { CAROUSEL_RENDERERS } from '@/design/carousel/carouselRenderers';
import { ImageCarousel } from '@/design/carousel/ImageCarousel';
import { InfiniteScrollCarousel } from '@/design/carousel/InfiniteScrollCarousel';
import { useBox } from '@/platform/useBox';
import { PicturePlace } from '../parts/PicturePlace';
import { RecsCardBodyHeaderSchoolInfo } from './RecsCardBodyHeaderSchoolInfo';
import { useRecsCardContext } from './recsCardContext';
import { useRecsCardPictures } from './useRecsCardPictures';

type Props = {
  style?: StyleProp<ViewStyle>;
  /** Photos to swipe through without an end, in place of those that pass by themselves. */
  infiniteCarousel?: boolean;
  /**
   * Passed on to the school info, which shows no weather when this is set.
   */
  isPrompt?: boolean;
};

/** The school's pictures, and over them who it is. */
export function RecsCardBodyHeader({ style, infiniteCarousel = false, isPrompt = false }: Props) {
  const { rec, fullScreen, onApplyPress } = useRecsCardContext();
  const { verified, fast_tracked } = rec.entityPayload;
  const pictures = useRecsCardPictures(rec.entityPayload);
  // An estimate serves until the row has been measured. The constant stands further down, which
  // works because the component runs only after the module has loaded.
  const [badgesEnd, setBadgesEnd] = useState(BADGES_END);
  // A height of 0, as for a row with no badge in it, is ignored and the last edge stays. A row at
  // y 8 with a height of 36 gives 44.
  const badges = useBox(({ y, height }) => height > 0 && setBadgesEnd(y + height));
  // Without pictures there is no middle photo to line up with, so the badges and the info box
  // spread over the whole area, even with `infiniteCarousel`.
  const hasMiddlePhoto = infiniteCarousel && pictures.length > 0;
  // both badges stand on the photo
  const badge = hasMiddlePhoto ? ({ variant: 'compact', textStyle: styles.smallLabel } as const) : undefined;
  return (
    <View style={[styles.area, infiniteCarousel && styles.asHighAsPhotos, style]}>
      <PicturePlace isEmpty={pictures.length === 0}>
        {({ width, height }) => {
          // another set of pictures begins with its first one
          const key = `${rec.entityId} ${pictures.length} ${width} ${height}`;
          // The size is part of the key too: when the place is resized, the carousel is mounted
          // anew and starts again at its first picture.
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
      <View pointerEvents="box-none" style={hasMiddlePhoto ? styles.onMiddlePhoto : styles.onPictures}>
        <View {...badges} style={styles.badges}>
          {fast_tracked && (
            <NovariButton
              {...badge}
              type="secondary"
              size="sm"
              color="brand-gradient"
              IconLeading={IconIndex.v2.Lightning}
              title="Apply on Novari"
              containerStyle={styles.wrapping}
              onPress={() => onApplyPress?.(rec)}
            />
          )}
          {verified && (
            // looks like a button, but only tells something
            <View style={styles.sign}>
              <NovariButton
                {...badge}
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
        <RecsCardBodyHeaderSchoolInfo
          isPrompt={isPrompt}
          clearTop={fast_tracked || verified ? badgesEnd : 0}
          isInCorner={hasMiddlePhoto}
        />
      </View>
    </View>
  );
}

/** Below the top of the pictures, unless letters are large. */
const BADGES_END = 50;
/** Of the photos that one swipes through. */
const PHOTO_WIDTH = carouselGeometry(UnistylesRuntime.screen.width).itemWidth;

/**
 * The photo's overlay is centred by hand: `left: '50%'` puts its left edge in the middle, and the
 * negative margin pulls it back by half its width, so 150 for a photo 300 wide. `asHighAsPhotos`
 * limits the height to the width divided by 0.83, about 361 for 300, and the auto margins share
 * out the height that is left. `PHOTO_WIDTH` is worked out once, when the module loads.
 */
const styles = StyleSheet.create(({ spacing }, { breakpoint }) => ({
  area: { flex: 1, overflow: 'hidden' },
  asHighAsPhotos: { maxHeight: PHOTO_WIDTH / 0.83, marginVertical: 'auto' },
  onPictures: StyleSheet.absoluteFill,
  onMiddlePhoto: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: '50%',
    marginLeft: -PHOTO_WIDTH / 2,
    width: PHOTO_WIDTH,
  },
  badges: {
    position: 'absolute',
    top: spacing.xs,
    left: 0,
    right: spacing.xs,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: breakpoint === 'iPhoneSE' ? spacing.xxs : spacing.xs,
  },
  // with large letters both badges don't fit on one line
  wrapping: { flexShrink: 1 },
  smallLabel: { fontSize: breakpoint === 'iPhoneSE' ? 12 : 14 },
  sign: { pointerEvents: 'none' },
}));
