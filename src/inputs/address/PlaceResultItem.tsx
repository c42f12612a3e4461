/*
 * Draws one suggested address as a row that can be pressed, with a check mark if it is the chosen
 * one. The description is cut around the typed term, and the pieces are nested texts, so they wrap
 * together as one paragraph of at most two lines.
 */
import { IconIndex } from '@/design/assets/IconIndex';
import { PressToScale } from '@/design/buttons/PressToScale';
import { FontIndex } from '@/design/text/FontIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import type { PlaceSuggestion } from './placesService';

const { brand } = lightTheme.colors;

type Props = { result: PlaceSuggestion; isSelected: boolean; onPress: () => void; term: string };

/** One suggestion, with what was typed standing out. */
export function PlaceResultItem({ result: { description }, isSelected, onPress, term }: Props) {
  return (
    <PressToScale
      aria-label={description}
      aria-selected={isSelected}
      minScale={0.98}
      duration={200}
      onPress={onPress}
      style={row}
    >
      <NovariText type="body" size="sm" weight="regular" numberOfLines={2} style={styles.text}>
        {splitAround(description, term).map(({ text, isMatch, start }) => (
          <NovariText key={start} type="body" size="sm" weight="regular" style={isMatch ? styles.match : styles.rest}>
            {text}
          </NovariText>
        ))}
      </NovariText>
      {isSelected && <IconIndex.v2.Check width={20} height={20} color={brand.boldPurple} />}
    </PressToScale>
  );
}

/** The text in pieces: those that equal the term, and what stands between them. */
function splitAround(text: string, term: string) {
  let start = 0;
  // For "Main Street" and the term "Main", split gives "" and " Street"; putting the term back
  // between them gives "", "Main", " Street", so matches stand at the odd places. An empty term is
  // replaced by the whole text, since splitting by "" would cut it into single characters.
  return text
    .split(term || text)
    .flatMap((rest, i) => (i === 0 ? [rest] : [term || text, rest]))
    .map((piece, i) => {
      // The start serves as the React key. Empty pieces share theirs with the piece after them, so
      // they must be filtered out, but only after the odd places have been counted.
      const part = { text: piece, isMatch: term !== '' && i % 2 === 1, start };
      start += piece.length;
      return part;
    })
    .filter(({ text: piece }) => piece);
}

const row = plainStyle({
  flexDirection: 'row',
  alignItems: 'center',
  gap: lightTheme.spacing.xs,
  minHeight: 52,
  paddingVertical: lightTheme.spacing.xs,
});

const styles = {
  text: { flex: 1, fontSize: 14, color: brand.solidBlack },
  rest: { fontSize: 14, color: brand.solidBlack },
  match: { fontFamily: FontIndex.DMSans.Bold_700, fontSize: 14, color: brand.boldPurple },
};
