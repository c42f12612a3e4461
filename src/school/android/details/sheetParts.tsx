import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { NovariText } from '@/design/text/NovariText';
import { DonutChart } from '@/school/profile/cards/DonutChart';
import { ElevatedWrapper } from '@/school/profile/cards/ElevatedWrapper';
import { ElementHeadlineText, ElementSmallBodyGrey } from '@/school/tools/ElementText';

/** The blocks of a sheet, one below the other. */
export function SheetBlocks({ children }: { children: ReactNode }) {
  return <View style={styles.blocks}>{children}</View>;
}

export function SheetBlock({ title, children }: { title: string; children: ReactNode }) {
  return (
    <ElevatedWrapper containerStyle={styles.block}>
      <ElementHeadlineText>{title}</ElementHeadlineText>
      {children}
    </ElevatedWrapper>
  );
}

/** A share of a hundred as half a ring. */
export function RateBlock({ title, percentage }: { title: string; percentage: number }) {
  return (
    <SheetBlock title={title}>
      <View style={styles.chart}>
        <DonutChart type="half-donut" percentage={percentage} />
      </View>
    </SheetBlock>
  );
}

export function FigureTiles({ children }: { children: ReactNode }) {
  return <View style={styles.tiles}>{children}</View>;
}

/** A figure over what it counts. */
export function FigureTile({ value, caption }: { value: string; caption: string }) {
  return (
    <CloudGradient style={styles.tile}>
      <NovariText type="body" size={value.length > 8 ? 'lg' : 'xl'} weight="bold" style={styles.text}>
        {value}
      </NovariText>
      <ElementSmallBodyGrey style={styles.text}>{caption}</ElementSmallBodyGrey>
    </CloudGradient>
  );
}

const styles = StyleSheet.create(({ radius, spacing }) => ({
  blocks: { gap: spacing.sm },
  block: { gap: 12 },
  chart: { alignItems: 'center', paddingTop: spacing.sm },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  tile: {
    // on a narrow phone one below the other
    flexGrow: 1,
    flexBasis: 130,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: spacing.sm,
    paddingHorizontal: spacing.xs,
    borderRadius: radius.mdlg,
  },
  text: { textAlign: 'center' },
}));
