/*
 * Draws one suggested school as a card: a shaded picture in the upper half, and the name with
 * badges for selectivity and size in the lower. Everything shown comes from the SchoolRecord it is
 * given, partly through helpers that find the picture and the acceptance rate. It handles no
 * presses itself, so the arrow beside the name is only a picture.
 */
import { useWindowDimensions, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariImageCloudinary } from '@/design/images/NovariImageCloudinary';
import { DOWN } from '@/design/surfaces/deg';
import { GradientView } from '@/design/surfaces/GradientView';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { SchoolSelectivityBadge } from '@/school/profile/cards/SchoolSelectivityBadge';
import { SchoolSizeBadgeV2 } from '@/school/profile/cards/SchoolSizeBadgeV2';
import type { SchoolRecord } from '@/services/entities/SchoolRecord';
import { getSchoolImages } from '@/services/schools/getSchoolImages';
import { findAcceptanceRate } from '@/services/schools/schoolSelectivity';

/**
 * The halves of the card share this height equally through flex: 1, about 110 each, whatever the
 * number of badges.
 */
export const CARD_HEIGHT = 220;
const { black } = lightTheme.colors;
/**
 * Runs from fully transparent to 80% black. It is laid over the picture, so it has to be rendered
 * after it.
 */
const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.8)'];

export function SchoolYouMayLike({ school }: { school: SchoolRecord }) {
  // The card takes 55% of the window: 220 on a window 400 wide. The hook renders the card again
  // when the window changes, so the width follows a rotation.
  const width = 0.55 * useWindowDimensions().width;
  // Compared with undefined below and not tested for truth, so a rate of 0 still gets its badge.
  // Without a rate the badge is left out and the remaining lines spread over the space.
  const acceptanceRate = findAcceptanceRate(school);
  return (
    <View style={[styles.card, { width }]}>
      <View style={styles.pictureHalf}>
        <NovariImageCloudinary uri={getSchoolImages(school, 1)[0]} contentFit="cover" style={StyleSheet.absoluteFill} />
        <GradientView colors={SHADE} {...DOWN} style={StyleSheet.absoluteFill} />
      </View>
      <View style={styles.texts}>
        <View style={styles.name}>
          <IconIndex.v2.Marker width={18} height={18} color={black} />
          <NovariText
            type="body"
            size="md"
            weight="bold"
            color={black}
            numberOfLines={1}
            adjustsFontSizeToFit
            style={styles.shrinking}
          >
            {school.NOVARI_NAME_SHORT}
          </NovariText>
          <IconIndex.v2.ArrowRight width={18} height={18} color={black} />
        </View>
        {acceptanceRate !== undefined && <SchoolSelectivityBadge acceptanceRate={acceptanceRate} />}
        <SchoolSizeBadgeV2 students={school.EN_TOT_FT_UG_N} size="md" />
      </View>
    </View>
  );
}

/**
 * The picture half rounds its own top corners and clips to them, because the card has rounded
 * corners but doesn't clip its children. Keep the two radii equal, or the picture's corners won't
 * match the card's.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  card: {
    height: CARD_HEIGHT,
    borderRadius: radius.mdlg,
    backgroundColor: colors.brand.white,
    boxShadow: '1px 1px 15px 0 rgba(56, 39, 187, 0.10)',
  },
  pictureHalf: {
    flex: 1,
    borderTopLeftRadius: radius.mdlg,
    borderTopRightRadius: radius.mdlg,
    overflow: 'hidden',
  },
  texts: { flex: 1, justifyContent: 'space-evenly', paddingHorizontal: 1.5 * spacing.xs },
  name: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  shrinking: { flexShrink: 1 },
}));
