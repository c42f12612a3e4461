/*
 * Loads the media of a school or provider, builds the gallery's pages from it and decides what to
 * show. As soon as there is one page the gallery opens, even if loading goes on or a part has
 * failed. Without pages it shows a spinner, a failure with a retry, or a note that there is
 * nothing yet, each with a header to close the screen.
 */
import { useLocalSearchParams } from 'expo-router';
import { useMemo } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { useIsLater } from '@/core/utils/useIsLater';
import { LoadFailure } from '@/design/surfaces/LoadFailure';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { buildGalleryPages } from '../galleryData/galleryPages';
import { useGalleryFailure } from '../galleryData/useGalleryFailure';
import { useMediaGalleryData } from '../galleryData/useMediaGalleryData';
import { useCloseOnce } from '../useCloseOnce';
import { Gallery } from './Gallery';
import { GalleryHeader } from './GalleryHeader';

/** A school of which there is no photo may still get its gallery from the content service (ms). */
const PATIENCE = 5000;

/** All that there is to see of one school or programme provider. */
export function MediaGalleryScreen() {
  const data = useMediaGalleryData();
  const { id } = useLocalSearchParams<{ id: string }>();
  const isProvider = data.source === 'provider';
  // Where closing leads depends on the source. The id is encoded, so one such as "a/b" stays a
  // single part of the path.
  const close = useCloseOnce(`/${isProvider ? 'institution' : 'school'}/${encodeURIComponent(id)}`);

  const { mediaItems, gamesData, fauxItem } = data;
  // Built from three fields rather than the whole data object, so a change elsewhere in it doesn't
  // make a new array for the gallery.
  const pages = useMemo(
    () => buildGalleryPages({ mediaItems, gamesData, fauxItem }),
    [mediaItems, gamesData, fauxItem],
  );

  const isOutOfPatience = useIsLater(PATIENCE);
  const { hasFailed, isTrying, tryAgain } = useGalleryFailure();
  // The order of the checks matters: a retry shows the spinner although the earlier failure may
  // still be set. Loading without a failure turns into the note after 5 seconds, and pages that
  // arrive later still open the gallery.
  if (pages.length === 0) {
    return (
      <View style={styles.empty}>
        {isTrying || (data.isLoading && !isOutOfPatience && !hasFailed) ? (
          <LottieSpinner />
        ) : hasFailed ? (
          <LoadFailure text="We couldn't load the photos and videos." onRetry={tryAgain} />
        ) : (
          <NovariText type="body" size="lg" weight="medium" style={styles.text}>
            There are no photos or videos here yet.
          </NovariText>
        )}
        <View style={styles.header}>
          <GalleryHeader color={lightTheme.colors.brand.boldPurple} onClose={close} />
        </View>
      </View>
    );
  }
  return <Gallery data={data} pages={pages} onClose={close} />;
}

const styles = StyleSheet.create(({ colors, spacing }, { insets }) => ({
  empty: { flex: 1, justifyContent: 'center', backgroundColor: colors.brand.white },
  text: { textAlign: 'center', paddingHorizontal: spacing.lg },
  header: { position: 'absolute', top: insets.top, left: 0, right: 0 },
}));
