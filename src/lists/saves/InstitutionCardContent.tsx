/*
 * Draws the inside of a saved entry's card as one row: the shaded picture, then the name with a
 * place badge under it, then the score. It keeps no state and works everything out from the entry
 * on each render. getLocation supplies the badge's text, getFaceColors the two ends of the
 * background gradient. Both helpers branch on entityType, because a school has these fields
 * directly in its payload while other entries nest them one level deeper.
 */
import { PixelRatio, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariImageCloudinary } from '@/design/images/NovariImageCloudinary';
import { DOWN } from '@/design/surfaces/deg';
import { GradientView } from '@/design/surfaces/GradientView';
import { ThiingsBadge } from '@/design/surfaces/ThiingsBadge';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { getEntityThumbnailUrl } from '../entityPictures';
import type { SavedEntry } from './savedList';

const { brand } = lightTheme.colors;
/** Of a card's face, and of its square picture. */
const FACE_HEIGHT = 95;

/** Picture, name, place and stars of a saved school or programme, over its own colours. */
export function InstitutionCardContent({ item, textColor }: { item: SavedEntry; textColor: string }) {
  const location = getLocation(item);
  // Larger system fonts make a name count as longer: 20 letters at a font scale of 1.3 count as
  // 26, which is over SHORT_NAME, so the text is measured and shrunk to fit.
  const nameLength = item.name.length * PixelRatio.getFontScale();
  // The score is tested with a ternary and not with &&, since a score of 0 would otherwise be
  // handed to the view as a bare number. Both 0 and a missing score leave the stars out.
  return (
    <GradientView colors={getFaceColors(item)} style={styles.face}>
      <NovariImageCloudinary uri={getEntityThumbnailUrl(item)} recyclingKey={item.entityId} style={styles.picture}>
        <GradientView colors={SHADE} {...DOWN} style={styles.fill} />
      </NovariImageCloudinary>
      <View style={styles.texts}>
        <NovariText
          type="body"
          size="md"
          weight="bold"
          color={textColor}
          // in two lines a very long name would be too small to read
          numberOfLines={nameLength > LONG_NAME ? 3 : 2}
          // measuring costs time, and most names fit
          adjustsFontSizeToFit={nameLength > SHORT_NAME}
        >
          {item.name}
        </NovariText>
        {location && <ThiingsBadge icon="pin" label={location} />}
      </View>
      {item.score ? (
        <View style={styles.score} role="img" aria-label={`${item.score} stars`}>
          <NovariText type="body" size="sm" weight="bold" color={brand.boldPurple}>
            {item.score}
          </NovariText>
          <IconIndex.v2.Star width={14} height={13} color={brand.boldPurple} />
        </View>
      ) : null}
    </GradientView>
  );
}

/** Letters of the usual size */
const SHORT_NAME = 24;
/**
 * A count of exactly 40 still gets two lines; the third starts above it.
 */
const LONG_NAME = 40;
const SHADE = ['rgba(0, 0, 0, 0.25)', 'rgba(0, 0, 0, 0.45)'];

function getLocation(item: SavedEntry): string | undefined {
  if (item.entityType === 'school') {
    const { CITY, STATE_CODE } = item.entityPayload ?? {};
    // A missing part takes its comma with it, so a city alone reads "Boston" and not "Boston, ".
    // With neither part the join gives an empty string, which becomes undefined so that no badge
    // is drawn.
    return [CITY, STATE_CODE].filter(Boolean).join(', ') || undefined;
  }
  const place = item.entityPayload?.location?.physical_location;
  return [place?.city, place?.state].filter(Boolean).join(', ') || undefined;
}

/** The brand's own colours, faint enough for a text to stand on them. */
function getFaceColors(item: SavedEntry): string[] {
  const { PRIMARY_HEX_CODE, SECONDARY_HEX_CODE } =
    (item.entityType === 'school' ? item.entityPayload : item.entityPayload?.brand_identity) ?? {};
  // Exactly six hex digits are required, because two more are appended below for the opacity. A
  // missing code is tested as an empty string and drops out.
  const own = [PRIMARY_HEX_CODE, SECONDARY_HEX_CODE].filter((code) => /^#[\da-f]{6}$/i.test(code ?? ''));
  // One valid code serves both ends, whichever of the two it was: with no primary and "#112233" as
  // secondary, both become "#1122331A". With none, the face runs from the brand's light blue to
  // its bold purple.
  const [first = brand.lightBlue, second = own.length > 0 ? first : brand.boldPurple] = own;
  // 1A is 26 of 255, about a tenth of full opacity.
  return [`${first}1A`, `${second}1A`];
}

/**
 * The face has a minimum height and no fixed one, so three lines of name or a large font can make
 * it grow. The picture stretches along with it.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  fill: { flex: 1 },
  face: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    minHeight: FACE_HEIGHT,
    paddingRight: spacing.xs,
  },
  picture: {
    alignSelf: 'stretch',
    width: FACE_HEIGHT,
    borderRadius: radius.xl,
    overflow: 'hidden',
  },
  texts: { flex: 1, gap: spacing.xxs, paddingVertical: spacing.xxs },
  score: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs,
    paddingHorizontal: spacing.xs,
    paddingVertical: spacing.xxs,
    borderRadius: radius.smmd,
    backgroundColor: colors.brand.lightBlue,
  },
}));
