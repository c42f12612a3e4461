/*
 * Draws a row of preview pictures with titles and, below it, a link to the whole gallery. Pressing
 * a picture hands its id and type to `openGallery`, so the gallery can open at that page; the link
 * calls it with nothing. This component neither chooses nor navigates: both are up to the parent.
 */
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { chooseMediaPreview } from './chooseMediaPreview';
import { MediaPreviewImage } from './MediaPreviewImage';

const { neutrals } = lightTheme.colors;

type Props = {
  /**
   * Follows whatever chooseMediaPreview returns: at most three items, each with a file address,
   * and possibly none.
   */
  items: ReturnType<typeof chooseMediaPreview>;
  /** With a page of the gallery, or without one for its first. */
  openGallery: (page?: { mediaId: string; mediaType: string }) => void;
};

/** A taste of a gallery's photos, videos and stories, and the way to all of them. */
export function MediaPreviewStrip({ items, openGallery }: Props) {
  // Without items the row is left out altogether, so the column's gap doesn't leave a space above
  // the link. The type is part of each key because the id alone might occur in two types.
  return (
    <View style={styles.column}>
      {items.length > 0 && (
        <View style={styles.row}>
          {items.map(({ id, title, media_file, normalized_type }) => (
            <Pressable
              key={`${normalized_type} ${id}`}
              role="link"
              aria-label={title || 'Media'}
              onPress={() => openGallery({ mediaId: id, mediaType: normalized_type })}
              style={({ pressed }) => [styles.item, pressed && styles.pressed]}
            >
              <MediaPreviewImage media={media_file} />
              <NovariText
                type="body"
                size="sm"
                weight="medium"
                color={neutrals[700]}
                numberOfLines={2}
                style={styles.title}
              >
                {title}
              </NovariText>
            </Pressable>
          ))}
        </View>
      )}
      <Pressable
        role="link"
        hitSlop={12}
        onPress={() => openGallery()}
        style={({ pressed }) => [styles.all, pressed && styles.pressed]}
      >
        <NovariText type="body" size="sm" weight="medium" color={neutrals[500]}>
          See all media
        </NovariText>
        <IconIndex.v2.ArrowRight color={neutrals[500]} width={20} height={20} />
      </Pressable>
    </View>
  );
}

/**
 * Three items of 82 take 246. In a row of 346 the other 100 become two gaps of 50. Two items stand
 * at opposite edges, and a single one at the start.
 */
const styles = StyleSheet.create(({ spacing, opacity }) => ({
  column: { width: '100%', paddingHorizontal: spacing.md, gap: 1.5 * spacing.xs },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  item: { width: 82, gap: spacing.xs },
  title: { textAlign: 'center' },
  all: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: spacing.xs },
  pressed: { opacity: opacity[70] },
}));
