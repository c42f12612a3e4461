/*
 * Draws a centred picture with a heading and a line of text, and a back arrow where there is a way
 * back. The heading is the given name or else one derived from the route's segments, which are
 * also what decides about the arrow.
 */
import { useCanGoBack, useSegments } from 'expo-router';
import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { SettingsBackArrow } from '@/design/buttons/SettingsBackArrow';
import { NovariImage } from '@/design/images/NovariImage';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { NovariText } from '@/design/text/NovariText';

/** Stands on every route whose screen isn't built yet, and names itself. */
export function PlaceholderScreen({ name }: { name?: string }) {
  const { top } = useSafeAreaInsets();
  // kept from the start: the router goes on to tell of the page in front, also to those behind it
  const [segments] = useState<readonly string[]>(useSegments());
  // Pages inside the tabs get no arrow, even when the router could go back.
  const hasWayBack = useCanGoBack() && !segments.includes('(tabs)');

  return (
    <CloudGradient style={styles.page}>
      {hasWayBack && (
        <View style={styles.back(top)}>
          <SettingsBackArrow />
        </View>
      )}
      <NovariImage source={ImageIndex.BrandWorkingDog} style={styles.dog} contentFit="contain" />
      <NovariText type="body" size="xl" weight="bold" role="heading" style={styles.text}>
        {name ?? nameOf(segments)}
      </NovariText>
      <NovariText type="body" size="md" weight="regular" style={styles.text}>
        Tiko is still working on this page.
      </NovariText>
    </CloudGradient>
  );
}

/** "application/[id]/essay-prompts" is "Essay prompts". */
function nameOf(segments: readonly string[]): string {
  // Takes the last segment that is neither a parameter nor a group, as those begin with "[" or
  // "(". From "(tabs)", "my-list", "[id]" it takes "my-list", which becomes "My list". With no
  // such segment the heading is empty.
  const words = segments.findLast((segment) => !/^[[(]/.test(segment))?.replaceAll('-', ' ') ?? '';
  return words.charAt(0).toUpperCase() + words.slice(1);
}

const styles = StyleSheet.create(({ spacing }) => ({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.xs, padding: spacing.md },
  // A function, because the inset is known only when drawing. The absolute position keeps the
  // arrow out of the centred column.
  back: (topInset: number) => ({ position: 'absolute', top: topInset + spacing.xxs, left: spacing.sm }),
  dog: { width: 160, height: 160, marginBottom: spacing.xs },
  text: { textAlign: 'center' },
}));
