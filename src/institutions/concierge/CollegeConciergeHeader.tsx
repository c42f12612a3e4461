/*
 * Draws the top of a concierge page: an optional back button, then the avatar beside a title and
 * an optional subtitle. A caller may supply its own back action; otherwise the button goes back
 * through the router's history. Text and chevron are white, so the header needs a darker
 * background behind it.
 */
import { useCanGoBack, useRouter } from 'expo-router';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

const { white } = lightTheme.colors.brand;

type Props = { title?: string; subtitle?: string; onBack?: () => void };

/** Tiko as concierge, on a coloured page. */
export function CollegeConciergeHeader({ title = 'Contact Concierge', subtitle, onBack }: Props) {
  const router = useRouter();
  // Without onBack, the button appears only if the router has a page to return to, so a page
  // opened directly shows no button that leads nowhere. With onBack it is there regardless, and
  // the router isn't called.
  const canGoBack = useCanGoBack();
  return (
    <View style={styles.header}>
      {(onBack || canGoBack) && (
        <Pressable
          role="button"
          aria-label="Back"
          hitSlop={12}
          onPress={() => (onBack ? onBack() : router.back())}
          style={styles.back}
        >
          <IconIndex.v2.ChevronLeft color={white} width={30} height={30} />
        </Pressable>
      )}
      <View style={styles.row}>
        <View style={styles.avatar}>
          <NovariImage source={ImageIndex.BrandAvatarDogTransparent} contentFit="contain" style={styles.dog} />
        </View>
        <View style={styles.texts}>
          <NovariText type="body" size="xl" weight="bold" color={white} role="heading">
            {title}
          </NovariText>
          {subtitle ? (
            <NovariText type="body" size="lg" weight="medium" color={white}>
              {subtitle}
            </NovariText>
          ) : null}
        </View>
      </View>
    </View>
  );
}

/**
 * The negative margin on the back button moves it left of the header's edge. In the avatar, 65
 * less two borders of 1.5 leaves 62, so the 48-wide picture has 7 free on either side.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  header: { gap: spacing.sm },
  back: { alignSelf: 'flex-start', marginLeft: -spacing.xs },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  avatar: {
    width: 65,
    height: 65,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: colors.brand.boldPurple,
    borderRadius: radius.full,
    backgroundColor: colors.brand.white,
  },
  dog: { width: 48, height: 48 },
  texts: { flex: 1 },
}));
