/*
 * Turns the provider's media gallery into carousel entries and lays the info box over them.
 * Everything comes from the card's context; the only prop is a style for the outer area.
 */
import { useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ImageCarousel } from '@/design/carousel/ImageCarousel';
import { isImage } from '@/design/images/mimeTypes';
import { normalizeMediaItem } from '@/design/images/normalizeMediaItem';
import type { EmergingPathwayPayload } from '@/services/entities/EmergingPathwayPayload';
import { PicturePlace } from '../parts/PicturePlace';
import { BodyHeaderInfo } from './BodyHeaderInfo';
import { useRecsCardContext } from './recsCardContext';

const PICTURE_TIME = 3000;

/** The provider's pictures, and over them who it is. */
export function BodyHeader({ style }: { style?: StyleProp<ViewStyle> }) {
  const { rec, fullScreen } = useRecsCardContext();
  const gallery = rec.entityPayload.media_gallery;
  // Keeps the same array while the gallery object is the same, so a render for another reason
  // doesn't hand the carousel new sources.
  const pictures = useMemo(() => getPictures(gallery), [gallery]);

  return (
    <View style={[styles.area, style]}>
      <PicturePlace isEmpty={pictures.length === 0}>
        {(size) => <ImageCarousel sources={pictures} {...size} autoScrollCarousel={!fullScreen} />}
      </PicturePlace>
      <BodyHeaderInfo />
    </View>
  );
}

/**
 * Returning a list for each item filters and maps in one pass: a gallery with one image, one file
 * of another type and one item without a media_file gives a single entry. A missing gallery gives
 * an empty list, which PicturePlace is told of.
 */
function getPictures(gallery: EmergingPathwayPayload['media_gallery'] | null | undefined) {
  return (gallery?.media ?? []).flatMap((item) => {
    const media = normalizeMediaItem(item);
    const file = media && 'media_file' in media ? media.media_file : null;
    return file && isImage(file.mime) ? [{ url: file.url, viewingDurationInMs: PICTURE_TIME }] : [];
  });
}

const styles = StyleSheet.create({ area: { flex: 1, overflow: 'hidden' } });
