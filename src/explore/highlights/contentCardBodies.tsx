/*
 * Draws the inside of a marketing card in three forms: picture alone, picture above texts, and
 * small picture beside texts. They handle no presses themselves; the wrapper does that and lays
 * its controls over them, which is why two of them keep room at the top.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ColorIndex } from '@/design/assets/ColorIndex';
import { NovariImageCloudinary } from '@/design/images/NovariImageCloudinary';
import { BodyText } from '@/design/text/BodyText';
import { LabelText } from '@/design/text/LabelText';
import { Space } from '@/design/theme/Space';
import type { ContentCard } from '@/platform/marketing.types';

type Props = { card: ContentCard };

/**
 * The last line only shows that the card leads somewhere, with its domain or the word 'Link'. It
 * is left out without a url, when the wrapper disables the press as well.
 */
function Texts({ card: { title, cardDescription, url, domain } }: Props) {
  return (
    <>
      <LabelText size="lg" color={ColorIndex.black1} customTextStyle={{ fontSize: 18 }}>
        {title}
      </LabelText>
      <Space mt={7} />
      <BodyText size="sm">{cardDescription}</BodyText>
      {url ? (
        <BodyText size="sm" color={ColorIndex.buttonBlue} customTextStyle={{ marginTop: 7 }}>
          {domain || 'Link'}
        </BodyText>
      ) : null}
    </>
  );
}

/**
 * A missing ratio or one of 0 becomes 1.5, so a card 300 wide gets a picture 200 high.
 */
export const ImageContentCard = ({ card: { image, imageAspectRatio } }: Props) => (
  <NovariImageCloudinary
    uri={image}
    contentFit="cover"
    style={{ width: '100%', aspectRatio: imageAspectRatio || 1.5 }}
  />
);

/** Without a picture its controls still need their room. */
export const CaptionedImageContentCard = ({ card }: Props) => (
  <View style={styles.white}>
    {card.image ? <ImageContentCard card={card} /> : <Space mt={60} />}
    <View style={styles.caption}>
      <Texts card={card} />
    </View>
  </View>
);

/**
 * With controls, the content starts at 65, which is 10 below the dismiss button's end at 55. A
 * scholarship card has no controls and keeps the padding of 15.
 */
export const ClassicContentCardComponent = ({ card }: Props) => (
  <View style={[styles.white, styles.row, card.extras.type !== 'scholarship' && styles.belowControls]}>
    {card.image ? <NovariImageCloudinary uri={card.image} contentFit="cover" style={styles.picture} /> : null}
    <View style={styles.texts}>
      <Texts card={card} />
    </View>
  </View>
);

/**
 * Shrinking lets long texts wrap beside the picture of 60 instead of running past the card's edge.
 */
const styles = StyleSheet.create(({ colors }) => ({
  white: { backgroundColor: colors.brand.white },
  caption: { padding: 10 },
  row: { flexDirection: 'row', padding: 15 },
  // the two buttons lie over a card's upper corners
  belowControls: { paddingTop: 65 },
  picture: { width: 60, height: 60, marginRight: 7 },
  texts: { flexShrink: 1 },
}));
