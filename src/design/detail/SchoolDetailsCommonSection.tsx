/*
 * Stacks a heading and the children it gets, with the same theme gap between all of them; without
 * children only the heading is left.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';

/** A titled block of a detail page. */
export function SchoolDetailsCommonSection({ title, children }: { title: string; children?: ReactNode }) {
  return (
    <View style={styles.block}>
      <NovariText type="body" size="lg" weight="bold" role="heading">
        {title}
      </NovariText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({ block: { gap: spacing.xs } }));
