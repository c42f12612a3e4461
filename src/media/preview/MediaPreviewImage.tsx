import { useQuery } from '@tanstack/react-query';
import { ActivityIndicator, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { getKey } from '@/core/queryCache/rqUtils';
import { cloudinaryUtils } from '@/design/images/cloudinaryUtils';
import { NovariImage } from '@/design/images/NovariImage';
import { lightTheme } from '@/design/theme/lightTheme';
import { isVideo, loadPreview } from './loadPreview';

/** A photo, or a still of a video, in a ring. */
export function MediaPreviewImage({ media }: { media: { url: string; mime?: string | null } }) {
  // as a query, what failed without a network is loaded as soon as there is one
  const picture = useQuery({
    queryKey: getKey(isVideo(media) ? ['media-video'] : ['media-photo'], media.url),
    queryFn: async () => ({ uri: await loadPreview(media) }),
  });

  if (picture.isPending) {
    return (
      <View style={[styles.ring, styles.waiting]}>
        <ActivityIndicator size="small" color={lightTheme.colors.brand.boldPurple} />
      </View>
    );
  }
  // a photo that was given up on a slow network may still arrive
  const source = isVideo(media) ? picture.data?.uri : cloudinaryUtils.toImage(media.url);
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
