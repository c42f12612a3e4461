import { StyleSheet } from 'react-native-unistyles';
import { type MetricBoxProps, type MetricVariant, variantToComponentMap } from './metricBoxes';
import { SummaryCard, type SummaryCardProps } from './SummaryCard';

type Props = SummaryCardProps &
  Pick<MetricBoxProps, 'metricPrefix' | 'metricAsString'> & {
    variant: MetricVariant;
    /** The small line below the figure. */
    metricSubTItle?: string;
  };

/** A summary card with an amount, a count or a share in a box. */
export function DetailCard({ variant, metricPrefix, metricAsString, metricSubTItle, ...card }: Props) {
  const MetricBox = variantToComponentMap[variant];
  return (
    <SummaryCard {...card}>
      <MetricBox
        metricPrefix={metricPrefix}
        metricAsString={metricAsString}
        metricSubTitle={metricSubTItle}
        style={styles.box}
      />
    </SummaryCard>
  );
}

const styles = StyleSheet.create(({ radius }) => ({
  box: {
    width: 89,
    height: 89,
    paddingHorizontal: 4,
    borderRadius: radius.mdlg,
    alignItems: 'center',
    justifyContent: 'center',
  },
}));
