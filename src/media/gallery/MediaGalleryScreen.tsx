import { type Href, useLocalSearchParams } from 'expo-router';
import { useMemo } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import { lightTheme } from '@/design/theme/lightTheme';
import { buildGalleryPages } from '../galleryData/galleryPages';
import { useMediaGalleryData } from '../galleryData/useMediaGalleryData';
import { useCloseOnce } from '../useCloseOnce';
import { Gallery } from './Gallery';
import { GalleryHeader } from './GalleryHeader';

/** All that there is to see of one school or programme provider. */
export function MediaGalleryScreen() {
  const data = useMediaGalleryData();
  const { id } = useLocalSearchParams<{ id: string }>();
  const isProvider = data.source === 'provider';
  const close = useCloseOnce(`/${isProvider ? 'institution' : 'school'}/${encodeURIComponent(id)}` as Href);

  const { mediaItems, gamesData, fauxItem } = data;
  const pages = useMemo(
    () => buildGalleryPages({ mediaItems, gamesData, fauxItem }),
    [mediaItems, gamesData, fauxItem],
  );

  if (data.isLoading || pages.length === 0) {
    return (
      <View style={styles.loading}>
        <LottieSpinner />
        <View style={styles.header}>
          <GalleryHeader color={lightTheme.colors.brand.boldPurple} onClose={close} />
        </View>
      </View>
    );
  }
  return <Gallery data={data} pages={pages} onClose={close} />;
}

const styles = StyleSheet.create(({ colors }, { insets }) => ({
  loading: { flex: 1, backgroundColor: colors.brand.white },
  header: { position: 'absolute', top: insets.top, left: 0, right: 0 },
}));
