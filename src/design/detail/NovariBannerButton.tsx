/*
 * Draws a banner on a cloud gradient whose whole row is one press target: a round badge with the
 * icon, the texts and an arrow. It keeps no state; a press only calls `onPress`, so the caller
 * decides where it leads.
 */
import { TouchableOpacity, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { type Icon as IconComponent, IconIndex } from '@/design/assets/IconIndex';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

const { boldPurple, darkPurple, white } = lightTheme.colors.brand;

/**
 * An empty `subtitle` counts like null or a missing one: no second text is drawn, and the title
 * stands alone, centred against the badge.
 */
type Props = { Icon: IconComponent; title: string; subtitle?: string | null; onPress: () => void };

/** A wide button that leads to another page, with what awaits there. */
export function NovariBannerButton({ Icon, title, subtitle, onPress }: Props) {
  return (
    <CloudGradient style={styles.banner}>
      <TouchableOpacity role="button" onPress={onPress} style={styles.row}>
        <View style={styles.left}>
          <View style={styles.badge}>
            <Icon color={white} width={20} height={20} />
          </View>
          <View style={styles.texts}>
            <NovariText type="body" size="md" weight="bold" color={darkPurple}>
              {title}
            </NovariText>
            {subtitle ? (
              <NovariText type="body" size="sm" numberOfLines={1} adjustsFontSizeToFit>
                {subtitle}
              </NovariText>
            ) : null}
          </View>
        </View>
        <IconIndex.v2.ArrowRight color={boldPurple} />
      </TouchableOpacity>
    </CloudGradient>
  );
}

/**
 * `left` and `texts` both take the free width, which keeps the arrow at the right edge and gives
 * the subtitle a bounded line to shrink its font into.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  banner: { width: '100%', borderRadius: radius.mdlg },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.sm,
    paddingVertical: 1.5 * spacing.xxs,
  },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  badge: {
    width: 33.5,
    aspectRatio: 1,
    borderRadius: radius.full,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.brand.darkPurple,
  },
  texts: { flex: 1 },
}));
