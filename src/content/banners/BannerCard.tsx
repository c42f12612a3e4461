/*
 * Draws one banner as a single pressable card: a background, a row of chips, then the title and
 * perhaps a subtitle. The width comes from the caller and the height from useBannerHeight. From
 * these, the text scale and the length of the title, BannerCard works out how tightly to set the
 * texts, and passes the results to the style functions at the end. Background picks a gradient or
 * a picture, and ConditionalBlurWrapper adds a blurred panel behind the texts when the card has an
 * image.
 */
import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { PressToScale } from '@/design/buttons/PressToScale';
import type { BannerCardItem } from '@/design/images/BannerScreenData';
import { NovariImageCloudinary } from '@/design/images/NovariImageCloudinary';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { DOWN } from '@/design/surfaces/deg';
import { GradientView } from '@/design/surfaces/GradientView';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { ConditionalBlurWrapper } from './ConditionalBlurWrapper';
import { useBannerHeight } from './useBannerHeight';

type Props = { card: BannerCardItem; width: number; carousel: boolean };

const { brand } = lightTheme.colors;
const PURPLE = [brand.lightPurple, brand.boldPurple];
/** Letters */
const ONE_LINE = 36;
/**
 * The value 0.06 stands twice to keep an almost clear stretch between the two dark ends, instead
 * of a single light line.
 */
const SCRIM = ['rgba(0, 0, 0, 0.6)', 'rgba(0, 0, 0, 0.06)', 'rgba(0, 0, 0, 0.06)', 'rgba(0, 0, 0, 0.6)'];

/** What editors want this student to see, with one place to go. */
export function BannerCard({ card, width, carousel }: Props) {
  const height = useBannerHeight();
  const { fontScale } = useWindowDimensions();
  const { bg, image, title, subtitle, tags = [], sponsored } = card;
  // A secondary card takes black text and white chips; the other kinds take white text and light
  // blue chips.
  const color = bg === 'secondary' ? brand.solidBlack : brand.white;
  const chipColor = bg === 'secondary' ? brand.white : brand.lightBlue;
  // The height already contains the text scale once that is above 1, so the scale cancels out
  // there: at 1.5 a base height of 110 gives 165 against 172.5, as small as 110 against 115.
  const isSmall = height < 115 * fontScale;
  // Larger text makes a title long sooner: 30 letters count as 39 at a scale of 1.3, which is over
  // 36, and get the smaller type.
  const isLong = title.length * fontScale > ONE_LINE;
  // on a small phone the two lines of a long title take the subtitle's room
  const hasSubtitle = subtitle !== '' && !(isSmall && title.length > ONE_LINE);
  // Tags of nothing but spaces would leave empty chips, so [' New ', ' '] becomes ['New'].
  const labels = tags.map((tag) => tag.trim()).filter(Boolean);

  return (
    <PressToScale
      aria-label={[title, subtitle].filter(Boolean).join('. ')}
      minScale={0.97}
      onPress={card.onPress}
      style={{ width, height }}
    >
      <Background bg={bg} image={image}>
        <View style={styles.content(isLong, carousel, isSmall)}>
          <View style={styles.chips(carousel)}>
            {labels.map((label) => (
              <Chip key={label} label={label} color={brand.darkPurple} backgroundColor={chipColor} />
            ))}
            {sponsored && <Chip label="Sponsored" color={brand.solidBlack} backgroundColor={chipColor} />}
          </View>
          <ConditionalBlurWrapper useBlur={Boolean(image)} style={panel}>
            <NovariText type="body" size={isLong ? 'sm' : 'md'} weight="medium" color={color} numberOfLines={2}>
              {title}
            </NovariText>
            {hasSubtitle && (
              <NovariText type="body" size="sm" weight="regular" color={color} numberOfLines={2}>
                {subtitle}
              </NovariText>
            )}
          </ConditionalBlurWrapper>
        </View>
      </Background>
    </PressToScale>
  );
}

function Background({ bg, image, children }: Pick<BannerCardItem, 'bg' | 'image'> & { children: ReactNode }) {
  // A secondary card passes no colours and leaves them to CloudGradient itself.
  if (bg !== 'image') {
    return (
      <CloudGradient colors={bg === 'primary' ? PURPLE : undefined} style={styles.background}>
        {children}
      </CloudGradient>
    );
  }
  return (
    <NovariImageCloudinary uri={image} contentFit="cover" style={styles.background} imageStyle={styles.picture}>
      {children}
      <GradientView colors={SCRIM} {...DOWN} style={styles.scrim} />
    </NovariImageCloudinary>
  );
}

function Chip({ label, color, backgroundColor }: { label: string; color: string; backgroundColor: string }) {
  return (
    <View style={[styles.chip, { backgroundColor }]}>
      <NovariText type="body" size="sm" weight="regular" color={color} numberOfLines={1}>
        {label}
      </NovariText>
    </View>
  );
}

const { spacing: space, radius: round } = lightTheme;
/**
 * The negative margin cancels the padding on the left, so the text on the panel starts level with
 * the chips. Change the two together. Without a picture the wrapper returns its children bare and
 * this style goes unused.
 */
const panel = plainStyle({
  marginLeft: -space.xs,
  paddingHorizontal: space.xs,
  paddingVertical: 2,
  borderRadius: round.md,
  overflow: 'hidden',
});

const styles = StyleSheet.create(({ radius, spacing }) => ({
  background: { flex: 1, justifyContent: 'flex-end', borderRadius: radius.lg, overflow: 'hidden' },
  picture: { borderRadius: radius.lg },
  scrim: { ...StyleSheet.absoluteFill, borderRadius: radius.mdlg, pointerEvents: 'none' },
  // The gap lies between the chips and the texts, and also between title and subtitle when no
  // blurred panel groups them.
  content: (isLong: boolean, isInCarousel: boolean, isSmall: boolean) => ({
    alignItems: 'flex-start',
    gap: isLong ? 0 : spacing.xxs,
    paddingHorizontal: spacing.sm,
    // in a carousel the dots lie under the texts
    paddingBottom: isInCarousel ? (isSmall ? spacing.lg : spacing.xl) : spacing.md,
  }),
  chips: (isInCarousel: boolean) => ({
    flexDirection: 'row',
    gap: spacing.xs,
    marginBottom: isInCarousel ? 0 : spacing.xs,
  }),
  chip: { flexShrink: 1, padding: spacing.xxs, borderRadius: radius.sm },
}));
