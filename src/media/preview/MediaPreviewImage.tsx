import { useQuery } from '@tanstack/react-query';
import { ActivityIndicator, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { getKey } from '@/core/queryCache/rqUtils';
import { cloudinaryUtils } from '@/design/images/cloudinaryUtils';
import { imageCache } from '@/design/images/imageCache';
import { NovariImage } from '@/design/images/NovariImage';
import { lightTheme } from '@/design/theme/lightTheme';
import { videoThumbnailQueue } from '@/media/thumbnails/videoThumbnailQueue';

/** A photo, or a still of a video, in a ring. */
export function MediaPreviewImage({ media }: { media: { url: string; mime?: string | null } }) {
  const isVideo = media.mime?.startsWith('video') ?? false;
  // as a query, what failed without a network is loaded as soon as there is one
  const picture = useQuery({
    queryKey: getKey(isVideo ? ['media-video'] : ['media-photo'], media.url),
    queryFn: async () => ({
      uri: isVideo ? await videoThumbnailQueue.requestThumbnail(media.url, media.url) : await loadPhoto(media.url),
    }),
  });

  if (picture.isPending) {
    return (
      <View style={[styles.ring, styles.waiting]}>
        <ActivityIndicator size="small" color={lightTheme.colors.brand.boldPurple} />
      </View>
    );
  }
  return (
    <NovariImage key={media.url} source={picture.data?.uri} transition={500} contentFit="cover" style={styles.ring} />
  );
}

async function loadPhoto(url: string): Promise<string> {
  const address = cloudinaryUtils.toImage(url);
  const [isLoaded] = await imageCache.prefetch([address]);
  if (!isLoaded) throw new Error('The photo could not be loaded');
  return address;
}

const styles = StyleSheet.create(({ colors, radius }) => ({
  ring: {
    width: '100%',
    aspectRatio: 1,
    borderWidth: 3,
    borderRadius: radius.full,
    borderColor: colors.brand.boldPurple,
    overflow: 'hidden',
  },
  waiting: { alignItems: 'center', justifyContent: 'center' },
}));
