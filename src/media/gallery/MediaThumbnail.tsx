/*
 * Draws one tile of the thumbnail row: a picture chosen by the kind of page, and over it either a
 * star with a border for the active page or a dark veil for the others. Stills of videos come from
 * a shared cache; a tile whose still is missing asks the queue for it and shows its background
 * colour until the cache has it.
 */
import { memo, useEffect } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariImageCloudinary } from '@/design/images/NovariImageCloudinary';
import { DOWN } from '@/design/surfaces/deg';
import { GradientView } from '@/design/surfaces/GradientView';
import { darkBackgroundInsetStyle } from '@/design/surfaces/shadowStyle';
import { lightTheme } from '@/design/theme/lightTheme';
import type { SchoolColors } from '@/school/profile/parseSchoolColors';
import type { GalleryPage } from '../galleryData/galleryPages';
import { useVideoThumbnailCacheStore } from '../thumbnails/useVideoThumbnailCacheStore';
import { videoThumbnailQueue } from '../thumbnails/videoThumbnailQueue';
import { STRIP_HEIGHT } from './galleryMeasures';

/**
 * The footer's scroll positions are computed from this width too, so tiles must not grow or shrink
 * by their content.
 */
export const THUMBNAIL_WIDTH = 99;
const { boldPurple, lightPurple } = lightTheme.colors.brand;

type Props = {
  item: GalleryPage;
  index: number;
  isActive: boolean;
  onPress: (index: number) => void;
  primaryColor: string | null;
  schoolColors: SchoolColors;
};

/** A small picture of one gallery page. */
export const MediaThumbnail = memo(function MediaThumbnail(props: Props) {
  const { item, index, isActive, onPress, primaryColor, schoolColors } = props;
  // Read out as a photo, since the inner name of the kind would mean nothing to a listener. The
  // third page without a title becomes "Page, photo 3".
  const kind = item.normalized_type === 'faux_image' ? 'photo' : item.normalized_type;
  return (
    <Pressable
      role="button"
      aria-label={`${item.title || 'Page'}, ${kind} ${index + 1}`}
      aria-current={isActive}
      onPress={() => onPress(index)}
      style={({ pressed }) => [styles.tile, { backgroundColor: primaryColor || '#333' }, pressed && styles.pressed]}
    >
      <Content item={item} />
      {isActive ? (
        <View style={[styles.cover, styles.active, { borderColor: schoolColors.lighter }]}>
          <IconIndex.v2.Star color={schoolColors.lighter} width={20} height={20} />
        </View>
      ) : (
        <View style={[styles.cover, styles.veil]} />
      )}
    </Pressable>
  );
});

function Content({ item }: { item: GalleryPage }) {
  switch (item.normalized_type) {
    case 'game': {
      const { PRIMARY_HEX_CODE, SECONDARY_HEX_CODE } = item.gameData.branding ?? {};
      // Each colour falls back by itself, also when it is an empty string, so a game with just a
      // primary colour still gets a gradient.
      const colors = [PRIMARY_HEX_CODE || boldPurple, SECONDARY_HEX_CODE || lightPurple];
      return (
        <GradientView colors={colors} {...DOWN} style={styles.game}>
          <NovariImage source={ThiingsIndex.tabletopArcadeMachine} contentFit="contain" style={styles.machine} />
        </GradientView>
      );
    }
    case 'faux_image':
      return <NovariImageCloudinary uri={item.imageUrl} contentFit="cover" style={styles.cover} />;
    case 'video':
      return <VideoStill id={String(item.id)} url={item.media_file.url} />;
    // Photos and stories end up here, as both carry a media_file with an address for the image.
    default:
      return <NovariImageCloudinary uri={item.media_file.url} contentFit="cover" style={styles.cover} />;
  }
}

function VideoStill({ id, url }: { id: string; url: string }) {
  // Selects just this video's still, so the tile renders again when its own arrives and not for
  // those of others. The id must be the same string that is passed to the queue.
  const still = useVideoThumbnailCacheStore((cache) => cache.thumbnails.get(id));
  // Nothing is requested while a still is there or without an address. Should the still vanish
  // from the cache, the effect runs again and asks anew.
  useEffect(() => {
    if (!still && url) void videoThumbnailQueue.requestThumbnail(id, url);
  }, [still, id, url]);
  return still ? <NovariImage source={still} contentFit="cover" style={styles.cover} /> : null;
}

/**
 * The cover fills the tile and is drawn after the content, so veil and border lie over the
 * picture; the tile clips both to its rounded corners.
 */
const styles = StyleSheet.create({
  tile: {
    ...darkBackgroundInsetStyle,
    width: THUMBNAIL_WIDTH,
    height: STRIP_HEIGHT,
    borderRadius: 9,
    overflow: 'hidden',
  },
  pressed: { opacity: 0.8 },
  cover: { ...StyleSheet.absoluteFill },
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  active: {
    ...darkBackgroundInsetStyle,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderRadius: 9,
  },
  game: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  machine: { width: 48, height: 48 },
});
