/*
 * Draws a sheet that introduces a game: picture, sponsor, name, description and a start button.
 * The content is a function of one `GameDetails` record that `Sheet` passes in, so what differs
 * from game to game travels in that record. The component's own props are just the ref and the
 * handler for a press on the sponsor.
 */
import { colord } from 'colord';
import type { Ref } from 'react';
import { Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariImage } from '@/design/images/NovariImage';
import { Sheet, type SheetHandle } from '@/design/sheets/Sheet';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { AnyGame } from '@/services/games/AnyGame';
import { gameUtils } from './gameUtils';

type GameDetails = {
  sourceType: string;
  schoolName: string;
  /**
   * Without it, or with an empty one, the sponsor's name is plain centred text and its press is
   * disabled.
   */
  entityId?: string;
  branding?: AnyGame['branding'];
  description: string;
  /**
   * Part of the record rather than a prop, so each game brings its own start action.
   */
  onStartQuizPress: () => void;
};

/**
 * For the owner's ref: it ties the sheet's handle to this record type, so the two can't drift
 * apart.
 */
export type GameDetailsHandle = SheetHandle<GameDetails>;

type Props = { ref?: Ref<GameDetailsHandle>; onSponsorPress: (entityId: string) => void };

const { black, neutrals } = lightTheme.colors;

/** What a game is about and who offers it, before it starts. */
export function GameDetailsBottomSheet({ ref, onSponsorPress }: Props) {
  // Read here and not in the function below, since hooks belong at the top level of a component.
  const { bottom } = useSafeAreaInsets();
  return (
    <Sheet<GameDetails> ref={ref}>
      {({ sourceType, schoolName, entityId, branding, description, onStartQuizPress }) => {
        // The id is optional here, so a missing one goes in as an empty string. The two colours
        // that come back are used for the start button alone.
        const { backgroundColor, textColor } = gameUtils.getButtonColorsBySchool({
          entityId: entityId ?? '',
          branding,
        });
        // The check keeps a missing colour from being parsed. Darkening takes off 10 points of HSL
        // lightness, so 45% becomes 35% while the button is held; with no background,
        // `containerStyle` returns undefined in both states.
        const pressedColor = backgroundColor && colord(backgroundColor).darken(0.1).toHex();
        return (
          <View style={styles.content(bottom)}>
            <View style={styles.tile}>
              <NovariImage source={gameUtils.getGameImage(sourceType)} style={styles.picture} contentFit="contain" />
            </View>
            <View style={styles.sponsor}>
              <NovariText type="body" size="sm" weight="regular" color={neutrals[500]}>
                Brought to you by
              </NovariText>
              <Pressable
                role="link"
                disabled={!entityId}
                hitSlop={12}
                onPress={() => entityId && onSponsorPress(entityId)}
                style={({ pressed }) => pressed && styles.pressed}
              >
                <NovariText type="body" size="sm" weight="regular" style={entityId ? styles.link : styles.text}>
                  {schoolName}
                </NovariText>
              </Pressable>
            </View>
            <View style={styles.sponsor}>
              <NovariText type="body" size="xl" weight="bold" color={black} role="heading" style={styles.text}>
                {gameUtils.getGameName(sourceType)}
              </NovariText>
              <NovariText type="body" size="md" weight="regular" color={neutrals[500]} style={styles.text}>
                {description}
              </NovariText>
            </View>
            <View style={styles.start}>
              <NovariButton
                type="primary"
                size="xl"
                title="Start Quiz"
                onPress={onStartQuizPress}
                containerStyle={(pressed) =>
                  backgroundColor ? { backgroundColor: pressed ? pressedColor : backgroundColor } : undefined
                }
                textStyle={{ color: textColor }}
              />
            </View>
          </View>
        );
      }}
    </Sheet>
  );
}

/**
 * The sponsor's name gets either `link` or `text`, not both, which is why `link` repeats the
 * centring.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  // A function, because the inset is known only while rendering. The bottom padding is the larger
  // of inset and `spacing.md`, not their sum: an inset of 34 gives 34, an inset of 0 gives 24.
  content: (bottomInset: number) => ({
    alignItems: 'center',
    gap: spacing.sm,
    paddingHorizontal: spacing.sm,
    paddingTop: spacing.xs,
    paddingBottom: Math.max(bottomInset, spacing.md),
  }),
  tile: {
    ...shadowStyle,
    padding: spacing.xs,
    borderRadius: radius.mdlg,
    backgroundColor: colors.brand.white,
  },
  picture: { width: 50, height: 50, borderRadius: radius.md },
  sponsor: { alignItems: 'center', gap: spacing.xxs },
  text: { textAlign: 'center' },
  link: {
    textAlign: 'center',
    textDecorationLine: 'underline',
    textDecorationColor: colors.brand.boldPurple,
    color: colors.brand.boldPurple,
  },
  pressed: { opacity: 0.6 },
  start: { alignSelf: 'stretch', marginTop: spacing.xs },
}));
