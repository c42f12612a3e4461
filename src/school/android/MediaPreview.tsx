/*
 * Picks what to show from the school's media and draws it as a strip that leads to the gallery.
 * LatePart chooses among three states: the strip once there are items, three round skeletons while
 * the content is still awaited, and nothing when neither holds.
 */
import { useRouter } from 'expo-router';
import { memo, useMemo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { Skeleton } from '@/design/surfaces/Skeleton';
import { chooseMediaPreview } from '@/media/preview/chooseMediaPreview';
import { MediaPreviewStrip } from '@/media/preview/MediaPreviewStrip';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { LatePart } from './SteadyPage';

/** The strip's pictures; with its gaps; and its two lines of text. */
const PICTURE = 82;
const PICTURES = 102;
/**
 * Only this part grows with the system's font size: at a font scale of 1 the placeholder is 102 +
 * 36 = 138 high, at 1.5 it is 102 + 54 = 156.
 */
const TEXTS = 36;

/** What the school wants to be seen first. Without that, there is no way to its gallery here either. */
export const MediaPreview = memo(function MediaPreview() {
  const router = useRouter();
  const { fontScale } = useWindowDimensions();
  const { schoolId, schoolCMSData, isContentAwaited } = useSchoolData({ schoolDataGuaranteed: true });
  // The content may still be missing here, hence the optional chaining. The choice is made again
  // only when that content changes.
  const items = useMemo(() => chooseMediaPreview(schoolCMSData?.media_gallery?.media), [schoolCMSData]);
  return (
    <LatePart
      isThere={items.length > 0}
      isAwaited={isContentAwaited}
      placeholder={
        <View style={[styles.placeholder, { height: PICTURES + TEXTS * fontScale }]}>
          {['first', 'second', 'third'].map((picture) => (
            <Skeleton key={picture} show width={PICTURE} height={PICTURE} radius={PICTURE / 2} />
          ))}
        </View>
      }
    >
      <MediaPreviewStrip
        items={items}
        openGallery={(page) =>
          router.navigate({ pathname: '/school/[id]/media/gallery', params: { id: schoolId, ...page } })
        }
      />
    </LatePart>
  );
});

const styles = StyleSheet.create(({ spacing }) => ({
  placeholder: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: spacing.md },
}));
