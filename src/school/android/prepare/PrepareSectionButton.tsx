/*
 * Draws a gradient box with an icon, a title, a subtitle and an arrow, and navigates to `link`
 * when pressed. A single comparison of `variant` picks the gradient and the text colours together,
 * so the two can't get out of step.
 */
import { type Href, useRouter } from 'expo-router';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { type Icon, IconIndex } from '@/design/assets/IconIndex';
import { BrandGradient } from '@/design/surfaces/BrandGradient';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

const { black, brand } = lightTheme.colors;

/**
 * `string & {}` lets any string through and still has editors suggest the two named looks; a plain
 * `string` would swallow them.
 */
type Props = {
  link: Href;
  titleIcon: Icon;
  titleText: string;
  subTitleText: string;
  /** Anything but "brand" is the quiet look. */
  variant: 'brand' | 'cloud' | (string & {});
};

/** A box that leads to another page. */
export function PrepareSectionButton({ link, titleIcon: TitleIcon, titleText, subTitleText, variant }: Props) {
  const router = useRouter();
  const isBrand = variant === 'brand';
  // The capital letter is needed, as JSX reads a lowercase tag as the name of a built-in element.
  // `titleIcon` is renamed above for the same reason.
  const Gradient = isBrand ? BrandGradient : CloudGradient;
  // For the icon, the title and the arrow. The subtitle differs on the quiet look, where it is
  // black.
  const ink = isBrand ? brand.white : brand.boldPurple;
  return (
    <Pressable role="link" onPress={() => router.navigate(link)} style={({ pressed }) => pressed && styles.pressed}>
      <Gradient style={styles.box}>
        <View style={styles.texts}>
          <View style={styles.title}>
            <TitleIcon width={16} height={16} color={ink} />
            <NovariText type="body" size="sm" weight="bold" color={ink} numberOfLines={1} style={styles.shrinking}>
              {titleText}
            </NovariText>
          </View>
          <NovariText
            type="body"
            size="sm"
            weight="regular"
            color={isBrand ? brand.white : black}
            style={styles.subtitle}
          >
            {subTitleText}
          </NovariText>
        </View>
        <IconIndex.v2.ArrowRight color={ink} />
      </Gradient>
    </Pressable>
  );
}

/**
 * Flex children don't shrink by default in React Native. Without `flexShrink` on both the texts
 * and the title, a long title would push the arrow aside instead of being cut off at one line.
 */
const styles = StyleSheet.create(({ radius, spacing, opacity }) => ({
  box: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.xs,
    paddingHorizontal: spacing.sm,
    paddingVertical: 12,
    borderRadius: radius.mdlg,
  },
  texts: { flexShrink: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  subtitle: { lineHeight: 24 },
  shrinking: { flexShrink: 1 },
  pressed: { opacity: opacity[70] },
}));
