/*
 * Draws a row with a round button at each edge: the dog picture opens the settings, the magnifier
 * the search. It takes no props and keeps no state.
 */
import { useRouter } from 'expo-router';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { PressToScale } from '@/design/buttons/PressToScale';
import { NovariImage } from '@/design/images/NovariImage';
import { lightTheme } from '@/design/theme/lightTheme';

/** The top row of pages without Tiko's header: the way to the settings, and to the search. */
export function NovariHeaderWithSearch() {
  const router = useRouter();
  // The search circle is 40 points wide, and its `hitSlop` of 5 on each side brings the touch area
  // to 50, the size of the picture.
  return (
    <View style={styles.row}>
      <PressToScale aria-label="Settings" onPress={() => router.navigate('/settings')}>
        <NovariImage source={ImageIndex.BrandAvatarDog} style={styles.avatar} />
      </PressToScale>
      <PressToScale aria-label="Search" hitSlop={5} style={styles.search} onPress={() => router.navigate('/search')}>
        <IconIndex.v2.Search width={20} height={20} color={lightTheme.colors.brand.white} />
      </PressToScale>
    </View>
  );
}

/**
 * The row adds the top inset itself, so a page that places it at the top must not pad for the
 * status bar again.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }, rt) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: rt.insets.top + spacing.xs,
    paddingHorizontal: spacing.sm,
  },
  avatar: { width: 50, height: 50, borderRadius: radius.full },
  search: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors.brand.boldPurple,
  },
}));
