/*
 * Shows a gradient button that leads to a page below the current school's address. The school's id
 * comes from the context, so the caller supplies only the last part of the path. The gradient is
 * laid under the text and the pictures as an absolute fill and takes no part in the row's layout.
 */
import { router } from 'expo-router';
import { TouchableOpacity, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { GradientView } from '@/design/surfaces/GradientView';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { useSchoolData } from '@/school/profile/SchoolContext';

const { brand } = lightTheme.colors;

/** `route`: a page below the school's own address. */
export function FastTrackedBanner({ route }: { route: string }) {
  // The id and the route are joined with a slash, so the route must not begin with one: id 12 and
  // route "apply" open /school/12/apply.
  const { INUN_ID } = useSchoolData({ schoolDataGuaranteed: true }).schoolData;
  return (
    <TouchableOpacity
      role="button"
      aria-label="Fast Track your application"
      onPress={() => router.navigate(`/school/${INUN_ID}/${route}`)}
      style={styles.banner}
    >
      <GradientView colors={[brand.boldPurple, brand.lightPurple]} style={styles.fill} />
      <NovariText
        type="body"
        size="md"
        weight="bold"
        color={brand.white}
        numberOfLines={2}
        adjustsFontSizeToFit
        style={styles.text}
      >
        Fast Track your application
      </NovariText>
      <NovariImage source={ThiingsIndex.rocketsled} contentFit="contain" style={styles.picture} />
      {/* in a browser a bare icon would stand behind the gradient */}
      <View>
        <IconIndex.v2.ArrowUpRight width={20} height={20} color={brand.white} />
      </View>
    </TouchableOpacity>
  );
}

/**
 * The picture is 112 high in a banner of 72. Its margins of -20 above and below bring it to 112 -
 * 40 = 72 in the layout, so it sticks out without stretching the row. The banner therefore doesn't
 * clip its content, and the gradient needs rounded corners of its own.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 72,
    paddingHorizontal: spacing.sm,
    borderRadius: radius.lg,
    backgroundColor: colors.neutrals[50],
  },
  fill: { ...StyleSheet.absoluteFill, borderRadius: radius.lg },
  text: { maxWidth: 145 },
  // it stands out above and below
  picture: { width: 112, height: 112, marginVertical: -20, transform: [{ scaleX: -1 }] },
}));
