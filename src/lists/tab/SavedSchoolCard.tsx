/*
 * Draws a saved entity as a photo with its name on it, and leads on to two places. The round
 * button in the corner opens the profile and is there for schools and programmes alike. The link
 * below the photo opens the application and is drawn for schools only. The photo itself takes no
 * presses, and the width comes from the parent, which lays the cards out in a horizontal strip.
 */
import { BlurView } from 'expo-blur';
import { useRouter } from 'expo-router';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariImageCloudinary } from '@/design/images/NovariImageCloudinary';
import { DOWN } from '@/design/surfaces/deg';
import { GradientView } from '@/design/surfaces/GradientView';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { SavedEntity } from '@/services/entities/SavedEntity';
import { useNavigateToSchoolProfile } from '@/services/schools/useNavigateToSchoolProfile';
import { getEntityPhotoUrl } from '../entityPictures';

const { brand } = lightTheme.colors;

/** One saved school or programme in the strip: its page, and for a school the way to the application. */
export function SavedSchoolCard({ entity, width }: { entity: SavedEntity; width: number }) {
  const router = useRouter();
  // Takes the whole entity and not just its id, so the card needn't tell schools from programmes
  // here.
  const { navigateToSchoolProfile } = useNavigateToSchoolProfile();
  return (
    <View style={[styles.card, { width }]}>
      <View style={styles.box}>
        <NovariImageCloudinary uri={getEntityPhotoUrl(entity)} style={StyleSheet.absoluteFill} />
        <GradientView colors={SHADE} {...DOWN} style={StyleSheet.absoluteFill} />
        <Pressable
          role="button"
          aria-label={`Open ${entity.name}`}
          hitSlop={10}
          onPress={() => navigateToSchoolProfile(entity)}
          style={styles.expand}
        >
          <BlurView tint="dark" intensity={30} style={StyleSheet.absoluteFill} />
          {/* in a browser a picture alone would lie behind the blur */}
          <View>
            <IconIndex.v2.Expand width={16} height={16} color={brand.white} />
          </View>
        </Pressable>
        <NovariText type="body" size="sm" weight="bold" color={brand.white} numberOfLines={3}>
          {entity.name}
        </NovariText>
      </View>
      {entity.entityType === 'school' && (
        <Pressable
          role="link"
          aria-label={`View Application, ${entity.name}`}
          hitSlop={8}
          onPress={() => router.navigate({ pathname: '/application/[id]', params: { id: entity.entityId } })}
        >
          <NovariText type="body" size="sm" weight="bold" color={brand.boldPurple}>
            View Application
          </NovariText>
        </Pressable>
      )}
    </View>
  );
}

/**
 * Clear at one end and 60 per cent black at the other, to keep the white name legible on a bright
 * photo.
 */
const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.6)'];

/**
 * The height of the photo follows from the width: 220 wide gives 220 / 1.83, or about 120. The
 * photo and the gradient fill the box absolutely, so it is overflow hidden that cuts them to the
 * rounded corners, and the same goes for the blur in the button. The grey background shows
 * wherever there is no photo.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  card: { gap: spacing.xs },
  box: {
    aspectRatio: 1.83,
    justifyContent: 'flex-end',
    padding: spacing.xs,
    borderRadius: radius.mdlg,
    backgroundColor: colors.neutrals[200],
    overflow: 'hidden',
  },
  expand: {
    position: 'absolute',
    top: spacing.xs,
    right: spacing.xs,
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.md,
    overflow: 'hidden',
  },
}));
