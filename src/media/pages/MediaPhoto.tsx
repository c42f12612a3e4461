/*
 * Shows a whole photo, uncropped, on the school's colour with its title over it. Picture, shade
 * and title share the area that useClearOfThumbnails gives, and the title comes last so that the
 * shade lies beneath it. The title is told that there is no tab bar, so it begins exactly at the
 * offset handed in.
 */
import { View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { NovariImageCloudinary } from '@/design/images/NovariImageCloudinary';
import { lightTheme } from '@/design/theme/lightTheme';
import { useClearOfThumbnails } from '../gallery/galleryMeasures';
import { PageShade } from './PageShade';
import { VideoTitle } from './VideoTitle';

/**
 * Stand in for a school without colours. An empty string counts as none too, because the fallback
 * uses `||`.
 */
const { solidBlack, white } = lightTheme.colors.brand;

type Props = {
  title: string;
  subtitle: string;
  primaryColor: string | null;
  secondaryColor: string | null;
  media: { url: string };
  photoTitleTopOffset: number;
  thumbnailStripHeight: SharedValue<number>;
};

/** A gallery page with one photo. */
export function MediaPhoto({ title, subtitle, primaryColor, secondaryColor, media, ...place }: Props) {
  const clear = useClearOfThumbnails(place.thumbnailStripHeight);
  return (
    <View style={[styles.page, { backgroundColor: primaryColor || solidBlack }]}>
      <Animated.View style={clear}>
        <NovariImageCloudinary
          uri={media.url}
          contentFit="contain"
          alt={title || 'Photo'}
          style={StyleSheet.absoluteFill}
        />
        <PageShade />
        <VideoTitle
          title={title}
          subtitle={subtitle}
          textColor={secondaryColor || white}
          topOffset={place.photoTitleTopOffset}
          isTabBarVisible={false}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
