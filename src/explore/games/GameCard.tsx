/*
 * Draws a game as a pressable card with its picture, title and school. The completed-games store
 * decides between two sets of colours: the fixed ones of an open game, or a set derived from the
 * sponsor's branding. The card itself keeps no state and leaves the press to its parent.
 */
import { colord } from 'colord';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { AnyGame } from '@/services/games/AnyGame';
import { gameUtils } from './gameUtils';
import { useCompletedGamesStore } from './useCompletedGamesStore';

type Props = {
  title: string;
  schoolName: string;
  sourceType: string;
  cardWidth: number;
  branding: AnyGame['branding'];
  gameId: string;
  onPress: () => void;
};

/**
 * Read from the theme object directly, because these colours are used outside the sheet, as props
 * and inline styles.
 */
const { black, brand } = lightTheme.colors;
const open = { background: brand.white, title: black, school: brand.boldPurple as string };

/** A finished game wears its sponsor's colour. */
function getFinishedColors({ PRIMARY_HEX_CODE }: AnyGame['branding']) {
  // Lightening adds 10 points of HSL lightness, so 40% becomes 50%, and stops at white.
  const background = colord(PRIMARY_HEX_CODE).lighten(0.1).toHex();
  // The text colour is chosen against the lightened background, the one really drawn, so this has
  // to come second. Black steps in if the helper finds none.
  const text = gameUtils.getBestContrastTextColor(background) ?? black;
  return { background, title: text, school: text };
}

export function GameCard({ title, schoolName, sourceType, cardWidth, branding, gameId, onPress }: Props) {
  // Besides the colours, this flag adds the check mark and the ending ", finished" to the spoken
  // label, so the state isn't told by looks alone.
  const isCompleted = useCompletedGamesStore((store) => store.isCompleted(gameId));
  const colors = isCompleted ? getFinishedColors(branding) : open;
  // A title of 32 characters still gets size 16 on up to four lines; one of 33 gets size 14 and up
  // to five.
  const isLong = title.length > 32;

  return (
    <Pressable
      role="button"
      aria-label={`${title}, ${schoolName}${isCompleted ? ', finished' : ''}`}
      onPress={onPress}
      style={({ pressed }) => [
        styles.card,
        { width: cardWidth, backgroundColor: colors.background },
        pressed && styles.pressed,
      ]}
    >
      <View style={styles.row}>
        <View style={styles.tile}>
          <NovariImage source={gameUtils.getGameImage(sourceType)} style={styles.picture} contentFit="contain" />
        </View>
        {isCompleted && <NovariImage source={ThiingsIndex.checkMark} style={styles.check} contentFit="contain" />}
      </View>
      <View>
        <NovariText
          type="body"
          size={isLong ? 'smmd' : 'md'}
          weight="bold"
          color={colors.title}
          numberOfLines={isLong ? 5 : 4}
        >
          {title}
        </NovariText>
        <NovariText
          type="body"
          size="sm"
          weight="regular"
          color={colors.school}
          numberOfLines={1}
          style={styles.underlined}
        >
          {schoolName}
        </NovariText>
      </View>
    </Pressable>
  );
}

/**
 * The shadow is spread first, so keys written after it win. The card's padding comes to 8 + 4 =
 * 12.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  card: {
    ...shadowStyle,
    flex: 1,
    justifyContent: 'space-between',
    padding: spacing.xs + spacing.xxs,
    borderRadius: radius.lg,
  },
  pressed: { opacity: 0.6 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  tile: {
    ...shadowStyle,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.md,
    backgroundColor: colors.brand.white,
  },
  picture: { width: 26, height: 26 },
  check: { width: 32, height: 32 },
  underlined: { textDecorationLine: 'underline' },
}));
