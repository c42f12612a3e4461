/*
 * Draws a sheet that tells the student no super likes are left, with a 0 on its emblem, and offers
 * a way to the settings where saved ones can be removed. It keeps no state of its own: whoever
 * holds the ref presents it, and Sheet hands the content a close function. Both buttons end in
 * that function, but the first also changes the route.
 */
import { useRouter } from 'expo-router';
import type { Ref } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { Sheet, type SheetHandle } from '@/design/sheets/Sheet';
import { GradientView } from '@/design/surfaces/GradientView';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

/**
 * Read once from the light theme when the module loads, so these texts and the icon keep their
 * colours whatever theme is active, while the counter below takes its colours from the theme that
 * the style sheet is given.
 */
const { brand, neutrals } = lightTheme.colors;

/** Says that every super like is used, and where to take some back. */
export function SuperlikeLimitSheet({ ref }: { ref?: Ref<SheetHandle> }) {
  const router = useRouter();
  const { bottom } = useSafeAreaInsets();
  return (
    <Sheet ref={ref}>
      {(_data, close) => (
        <View style={styles.content(bottom)}>
          <View>
            <GradientView colors={[brand.orange, '#FAD985']} style={styles.emblem}>
              <IconIndex.v2.Hearts width={32} height={32} color={brand.solidBlack} />
            </GradientView>
            <View style={styles.counter}>
              <NovariText
                type="body"
                size="sm"
                weight="bold"
                color={brand.white}
                numberOfLines={1}
                adjustsFontSizeToFit
              >
                0
              </NovariText>
            </View>
          </View>
          <NovariText role="heading" type="body" size="xl" weight="bold" color={brand.solidBlack} style={styles.text}>
            {"You've used all of\nyour superlikes"}
          </NovariText>
          <NovariText type="body" size="md" weight="regular" color={neutrals[600]} style={styles.text}>
            In order to add new interests to your superlike list, you'll need to remove previously saved superlikes
          </NovariText>
          <View style={styles.buttons}>
            <NovariButton
              type="primary"
              size="xl"
              fullWidth
              title="Go to Superlikes settings"
              IconTrailing={IconIndex.v2.ArrowRight}
              onPress={() => {
                // Closing comes first, so that the sheet is already on its way out when the
                // settings come up and doesn't lie over them.
                close();
                router.navigate('/settings/interests');
              }}
            />
            <NovariButton type="secondary" size="xl" color="transparent" title="Nevermind" onPress={close} />
          </View>
        </View>
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  // A function, since the inset is known only while drawing. The larger value wins and the two are
  // not added: an inset of 0 leaves spacing.sm at the bottom, a larger inset replaces it.
  content: (bottomInset: number) => ({
    alignItems: 'center',
    gap: spacing.sm,
    padding: spacing.sm,
    paddingBottom: Math.max(bottomInset, spacing.sm),
  }),
  emblem: { padding: spacing.sm, borderRadius: radius.mdlg, overflow: 'hidden' },
  counter: {
    position: 'absolute',
    top: -1.5 * spacing.xxs,
    right: -1.5 * spacing.xxs,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    borderWidth: 1.5,
    borderColor: colors.brand.white,
    backgroundColor: colors.brand.veziDudRed,
  },
  text: { textAlign: 'center' },
  buttons: { alignSelf: 'stretch', gap: spacing.xxs },
}));
