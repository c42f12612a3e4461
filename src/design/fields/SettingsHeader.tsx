/*
 * Stacks the back arrow, a picture and a block of centred texts. The block is left out when title
 * and subtitle are both falsy, so its top margin takes no room then. The safe area's top inset is
 * read here and handed to the style sheet, so a page needs no top padding of its own for the
 * header.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { SettingsBackArrow } from '@/design/buttons/SettingsBackArrow';
import { NovariImage, type PictureSource } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';

type Props = {
  imageSrc: PictureSource;
  title?: string;
  /**
   * A string gets the header's own small, centred text; another node is placed as it is and brings
   * its own style.
   */
  subtitle?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** The top of settings and account pages: the way back, a large picture, what the page is about. */
export function SettingsHeader({ imageSrc, title, subtitle, style }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header(top), style]}>
      <SettingsBackArrow />
      <NovariImage source={imageSrc} style={styles.picture} contentFit="contain" />
      {title || subtitle ? (
        <View style={styles.texts}>
          {title ? (
            <NovariText type="body" size="xl" weight="bold" role="heading" style={styles.text}>
              {title}
            </NovariText>
          ) : null}
          {typeof subtitle === 'string' ? (
            <NovariText type="body" size="sm" weight="regular" style={styles.text}>
              {subtitle}
            </NovariText>
          ) : (
            subtitle
          )}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  // A function, because the inset is known only at render time: an inset of 40 with a spacing of 4
  // gives a padding of 44.
  header: (topInset: number) => ({ width: '100%', paddingTop: topInset + spacing.xxs }),
  picture: { width: 105, height: 105, alignSelf: 'center' },
  texts: { marginTop: spacing.lg, gap: spacing.xs },
  text: { textAlign: 'center', color: colors.black },
}));
