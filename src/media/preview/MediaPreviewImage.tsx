import { useQuery } from '@tanstack/react-query';
import { ActivityIndicator, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { getKey } from '@/core/queryCache/rqUtils';
import { cloudinaryUtils } from '@/design/images/cloudinaryUtils';
import { NovariImage } from '@/design/images/NovariImage';
import { lightTheme } from '@/design/theme/lightTheme';
import { videoThumbnailQueue } from '@/media/thumbnails/videoThumbnailQueue';

/** A photo, or a still of a video, in a ring. */
export function MediaPreviewImage({ media }: { media: { url: string; mime?: string | null } }) {
  const isVideo = media.mime?.startsWith('video') ?? false;
  const still = useQuery({
    queryKey: getKey(['media-video'], media.url),
    queryFn: async () => ({ uri: await videoThumbnailQueue.requestThumbnail(media.url, media.url) }),
    enabled: isVideo,
  });

  if (isVideo && still.isPending) {
    return (
      <View style={[styles.ring, styles.waiting]}>
        <ActivityIndicator size="small" color={lightTheme.colors.brand.boldPurple} />
      </View>
    );
  }
  // a still lies on this device already
  const source = isVideo ? still.data?.uri : cloudinaryUtils.toImage(media.url);
  return <NovariImage key={media.url} source={source} transition={500} contentFit="cover" style={styles.ring} />;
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
